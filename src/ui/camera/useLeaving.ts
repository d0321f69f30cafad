import { useEffect, useEffectEvent, useRef } from 'react';

/**
 * Calls `onLeave` if the screen closes without an answer, be it by a button, the back key or a new root. Call
 * the returned function once there is an answer.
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
