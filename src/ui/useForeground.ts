import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/** Calls back when the user returns to the app, for example from the system settings. */
export function useForeground(onForeground: () => void) {
  const tell = useEffectEvent(onForeground);
  useEffect(() => {
    const watch = AppState.addEventListener('change', state => {
      if (state === 'active') tell();
    });
    return () => watch.remove();
  }, []);
}
