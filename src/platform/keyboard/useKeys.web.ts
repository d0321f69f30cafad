import { useEffect, useEffectEvent } from 'react';
import type { UseKeys } from './useKeys.types';

export const useKeys: UseKeys = actions => {
  const onKey = useEffectEvent((event: KeyboardEvent) => {
    const { key, altKey, ctrlKey, metaKey } = event;
    const act = actions[key];
    // Together with these, a key belongs to the browser.
    if (!act || altKey || ctrlKey || metaKey) return;
    event.preventDefault();
    act();
  });
  useEffect(() => {
    const listen = (event: KeyboardEvent) => onKey(event);
    window.addEventListener('keydown', listen);
    return () => window.removeEventListener('keydown', listen);
  }, []);
};
