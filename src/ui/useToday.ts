import { use, useEffect, useEffectEvent, useState } from 'react';
import { isUnsaved } from '@/platform/navigation';
import { isSame } from '@/records/isSame';
import { watchTime } from '@/services/dates/watchTime';
import { getIdleMs } from '@/services/device/use';
import { ComponentId } from './ComponentId';
import { getToday } from './calendar/period';
import { useTicking } from './useTicking';

/** For what marks the day or ends with it. What people read or enter begins with `useDaily`, and stays theirs at midnight. */
export const useToday = () => useTicking(getToday);

/** After a shorter break people go on with what they were at. */
const BREAK_MS = 30 * 60_000;

interface Options<T> {
  /** What another screen has chosen already. */
  readonly given?: T;
  /** People are in the middle of something that isn't about another day. */
  readonly isHeld?: boolean;
}

/**
 * `useState` for what begins with the day, such as the month that a page shows or the date that a form proposes. People
 * find that of the new day once they come back after a while, but not if they had chosen another one or have entered
 * something on the screen.
 */
export function useDaily<T>(begin: () => T, { given, isHeld = false }: Options<T> = {}) {
  const screen = use(ComponentId);
  const [start, setStart] = useState(() => ({ day: getToday(), value: begin() }));
  const [value, setValue] = useState(given ?? start.value);
  const moveOn = useEffectEvent(() => {
    const day = getToday();
    if (day === start.day || getIdleMs() < BREAK_MS || isHeld || isUnsaved(screen)) return;
    const next = begin();
    setStart({ day, value: next });
    if (isSame(value, start.value)) setValue(next);
  });
  useEffect(() => watchTime(() => moveOn()), []);
  return [value, setValue] as const;
}
