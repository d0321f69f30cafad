import { use, useState } from 'react';
import { isUnsaved, useShown } from '@/platform/navigation';
import { type Day, getToday } from './calendar/period';
import { ScreenId } from './states/screenEnd';
import { useTicking } from './useTicking';

/** For whatever shows the day: with `getToday` alone, a page that stays open overnight would go on showing yesterday. */
export const useToday = () => useTicking(getToday);

interface Held<T> {
  readonly value: T;
  /** On which it began; none once somebody has changed it. */
  readonly day?: Day;
}

/** A state that begins with the day, and begins anew on the next one unless somebody has entered something there. */
export function useDaily<T extends object>(begin: () => T) {
  const today = useToday();
  const screen = use(ScreenId);
  const isBegun = useShown(() => isUnsaved(screen));
  const [held, hold] = useState<Held<T>>(() => ({ value: begin(), day: today }));
  if (held.day && held.day !== today && !isBegun) hold({ value: begin(), day: today });
  const change = (part: Partial<T>) => hold(({ value }) => ({ value: { ...value, ...part } }));
  return [held.value, change] as const;
}
