import { Platform } from 'react-native';

/**
 * For a list below a search box: its rows can be pressed while the keyboard is open, and dragging it closes the
 * keyboard. Browsers take every scroll for a drag, also when the list just gets shorter.
 */
export const besideKeyboard = {
  keyboardShouldPersistTaps: 'handled',
  keyboardDismissMode: Platform.OS === 'web' ? 'none' : 'on-drag',
} as const;
