import { useContext } from 'react';
import { initialWindowMetrics, SafeAreaInsetsContext } from 'react-native-safe-area-context';

const none = { top: 0, right: 0, bottom: 0, left: 0 };

/** What notches and system bars cover. Outside of screens there is no context; browsers need no value. */
export const useSafeArea = () => useContext(SafeAreaInsetsContext) ?? initialWindowMetrics?.insets ?? none;
