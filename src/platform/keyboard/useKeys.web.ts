import { useEffect, useEffectEvent } from 'react';
import type { UseKeys } from './useKeys.types';

export const useKeys: UseKeys = actions => {
  const onKey = useEffectEvent((event: KeyboardEvent) => {
    const act = actions[event.key];
    if (!act) return;
    event.preventDefault();
    act();
  });
  useEffect(() => {
    const listen = (event: KeyboardEvent) => onKey(event);
    window.addEventListener('keydown', listen);
    return () => window.removeEventListener('keydown', listen);
  }, []);
};
