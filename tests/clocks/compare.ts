import type { ClockType } from '@/state';
import type { ClockRecord } from '../../dev/service/company/clocks';

/** One tap on the clock button, and what the person was told of it. */
export interface Tap {
  readonly time: string;
  clock_type?: ClockType;
  /** Told that the service has it. */
  isAccepted?: boolean;
  /** Told that nobody knows, or not told anything because the app ended. */
  isOpen?: boolean;
}

/** The times of all clocks that waited on the phone, with what the app took them for. */
export type Stored = ReadonlyMap<string, ClockType | undefined>;

/** Each tap has a time of its own, which its record bears, whenever it arrives. */
export function compare(taps: readonly Tap[], stored: Stored, clocks: readonly ClockRecord[]) {
  const count = (time?: string) => clocks.filter(clock => clock.time === time).length;

  /** A tap that named no clock, but was stored with a type, repeats the last one that did. */
  function findRepeated({ time, clock_type }: Tap) {
    if (clock_type || !stored.get(time)) return;
    return taps.findLast(earlier => earlier.time < time && earlier.clock_type)?.time;
  }

  /** A clock whose answer was lost is taken for the one before it when the service had that already. */
  function stands({ time, clock_type = stored.get(time) }: Tap) {
    const [last] = clocks
      .filter(clock => clock.time < time)
      .sort((one, two) => (one.time < two.time ? 1 : -1));
    return !!last && last.clock_type === clock_type;
  }

  return taps.flatMap(tap => {
    const { time, isAccepted, isOpen } = tap;
    const times = count(time) + count(findRepeated(tap));
    if (times > 1) return `${time}: counts ${times} times`;
    const isLost = times === 0 && !stands(tap);
    if (isLost && stored.has(time)) return `${time}: was stored and is lost`;
    if (isLost && isAccepted) return `${time}: was accepted and is lost`;
    if (times === 1 && !isAccepted && !isOpen && !stored.has(time))
      return `${time}: counts, and nobody knows`;
    return [];
  });
}
