import { useEffect, useState } from 'react';
import { startStopwatch } from '@/services/dates/stopwatch';

const SECONDS = 30;

/**
 * The seconds until a user may ask for another code. They also pass while the user reads the message in another
 * app, where timers stand still.
 */
export function useCountDown(isSent = true) {
  const [{ round, getAge }, start] = useState(() => ({
    round: 0,
    getAge: isSent ? startStopwatch() : undefined,
  }));
  const [left, setLeft] = useState(isSent ? SECONDS : 0);

  useEffect(() => {
    if (!getAge) return;
    const timer = setInterval(() => {
      const seconds = Math.max(0, Math.ceil(SECONDS - getAge() / 1000));
      setLeft(seconds);
      if (seconds === 0) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [getAge]);

  function restart() {
    start({ round: round + 1, getAge: startStopwatch() });
    setLeft(SECONDS);
  }
  return {
    left,
    /** Another one with each code: as a key, it gives the focus back to the field. */
    round,
    restart,
  };
}
