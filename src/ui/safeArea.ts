import { createContext, useContext } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

const none = { top: 0, right: 0, bottom: 0, left: 0 };

/** What notches and system bars cover. Browsers keep the page clear of them. */
export const useSafeArea = () => useContext(SafeAreaInsetsContext) ?? none;

/** How much of a screen's lower end the system covers. Only modals reach down there. */
export const LowerEdge = createContext(0);
