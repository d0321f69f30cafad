import { useState } from 'react';
import { startStopwatch } from '@/services/dates/stopwatch';
import { useTicking } from '@/ui/useTicking';

const SECONDS = 30;

/** The seconds until a user may ask for another code. */
export function useCountDown(isSent = true) {
  const [{ round, getAge }, start] = useState(() => ({
    round: 0,
    getAge: isSent ? startStopwatch() : undefined,
  }));
  return {
    left: useTicking(() => (getAge ? Math.max(0, Math.ceil(SECONDS - getAge() / 1000)) : 0)),
    /** Another one with each code: as a key, it gives the focus back to the field. */
    round,
    restart: () => start({ round: round + 1, getAge: startStopwatch() }),
  };
}
