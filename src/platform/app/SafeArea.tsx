import type { PropsWithChildren } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

const nothing = {
  frame: { x: 0, y: 0, width: 0, height: 0 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/**
 * Tells everything inside what notches and system bars cover. If the script has started in the background,
 * there was no window yet, and that is only known after the first layout.
 */
export const SafeArea = ({ children }: PropsWithChildren) => (
  <SafeAreaProvider initialMetrics={initialWindowMetrics ?? nothing}>{children}</SafeAreaProvider>
);
