import type { ClockRecord } from '../../dev/service/company/clocks';
import type { Wish } from './person';

/** Finds events that are lost, count twice, or are recorded as what they were not. */
export function compare(wishes: readonly Wish[], clocks: readonly ClockRecord[]) {
  const wanted = wishes.filter(({ until }) => until).map(({ type }) => type);
  const recorded = clocks.toSorted((one, other) => one.time.localeCompare(other.time));
  const types = recorded.map(({ clock_type }) => clock_type);
  if (types.join() === wanted.join()) return [];
  return [
    `happened: ${wanted.join(', ')}`,
    `recorded: ${recorded.map(({ clock_type, time }) => `${clock_type} ${time.slice(8)}`).join(', ')}`,
  ];
}
