import { useSyncExternalStore } from 'react';
import { Keyboard } from 'react-native';
import type { UseKeyboardOpen } from './useKeyboardOpen.types';

function watch(onChange: () => void) {
  const events = ['keyboardDidShow', 'keyboardDidHide'] as const;
  const listeners = events.map(event => Keyboard.addListener(event, onChange));
  return () => {
    for (const listener of listeners) listener.remove();
  };
}

export const useKeyboardOpen: UseKeyboardOpen = () => useSyncExternalStore(watch, () => Keyboard.isVisible());
