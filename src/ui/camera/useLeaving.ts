import { useEffect, useEffectEvent, useRef } from 'react';

/**
 * Tells when the screen goes without an answer: by a button, the back key or a new root. Once the function
 * that it returns was called there is one, and nothing is told.
 */
export function useLeaving(onLeave: () => void) {
  const isAnswered = useRef(false);
  const leave = useEffectEvent(() => {
    if (!isAnswered.current) onLeave();
  });
  useEffect(() => () => leave(), []);
  return () => {
    isAnswered.current = true;
  };
}
