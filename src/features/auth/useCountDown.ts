import { useEffect, useState } from 'react';

const SECONDS = 30;

/**
 * The seconds until a user may ask for another code. They are taken from the clock, and so also pass while
 * the user reads the message in another app.
 */
export function useCountDown(isSent = true) {
  const [end, setEnd] = useState(() => (isSent ? Date.now() + SECONDS * 1000 : 0));
  const [left, setLeft] = useState(isSent ? SECONDS : 0);

  useEffect(() => {
    if (!end) return;
    const timer = setInterval(() => {
      const seconds = Math.max(0, Math.ceil((end - Date.now()) / 1000));
      setLeft(seconds);
      if (seconds === 0) clearInterval(timer);
    }, 1000);
    return () => clearInterval(timer);
  }, [end]);

  function restart() {
    setEnd(Date.now() + SECONDS * 1000);
    setLeft(SECONDS);
  }
  return {
    left,
    /** Another one with each code: as a key, it gives the focus back to the field. */
    round: end,
    restart,
  };
}
