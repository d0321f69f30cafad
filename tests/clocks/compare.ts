import type { ClockType } from '@/state';
import type { ClockRecord } from '../../dev/service/company/clocks';

/** A tap on the clock button, and what the person was told about it. */
export interface Tap {
  readonly time: string;
  clock_type?: ClockType;
  /** Whether they were told that the service has the event. */
  isAccepted?: boolean;
  /** Whether they were told that the outcome is unknown, or nothing at all because the app ended. */
  isOpen?: boolean;
}

/** The times of all events that were stored on the phone, and what the app took them for. */
export type Stored = ReadonlyMap<string, ClockType | undefined>;

/** Finds events that are lost or count twice. Each tap has its own time, by which its record is found. */
export function compare(taps: readonly Tap[], stored: Stored, clocks: readonly ClockRecord[]) {
  const count = (time?: string) => clocks.filter(clock => clock.time === time).length;

  /** A tap without a type that was stored with one repeats the last tap that had a type. */
  function findRepeated({ time, clock_type }: Tap) {
    if (clock_type || !stored.get(time)) return;
    return taps.findLast(earlier => earlier.time < time && earlier.clock_type)?.time;
  }

  /** After a lost answer, the app may take an event for the one before, if the service already had that. */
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
