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

/** Each tap has a time of its own, which its record bears, whenever it arrives. */
export function compare(taps: readonly Tap[], stored: ReadonlySet<string>, clocks: readonly ClockRecord[]) {
  /** A clock whose answer was lost is taken for the one before it when the service had that already. */
  const stands = ({ time, clock_type }: Tap) =>
    clocks.filter(clock => clock.time < time).sort((one, other) => (one.time < other.time ? 1 : -1))[0]
      ?.clock_type === clock_type;

  return taps.flatMap(tap => {
    const { time, isAccepted, isOpen } = tap;
    const count = clocks.filter(clock => clock.time === time).length;
    if (count > 1) return `${time}: counts ${count} times`;
    if (count === 0 && stored.has(time)) return `${time}: was stored and is lost`;
    if (count === 0 && isAccepted && !stands(tap)) return `${time}: was accepted and is lost`;
    if (count === 1 && !isAccepted && !isOpen && !stored.has(time))
      return `${time}: counts, and nobody knows`;
    return [];
  });
}
