import { putInOrder } from '../../dev/service/clockOrder';
import type { ClockRecord } from '../../dev/service/company/clocks';
import type { Wish } from './person';

/**
 * Finds events that are lost, count twice, or are recorded as what they were not. If the app could not know that
 * the service had an event, it had to send it again: then the same one twice in a row is right.
 */
export function compare(wishes: readonly Wish[], clocks: readonly ClockRecord[], isRepeated: boolean) {
  const wanted = wishes.filter(({ until }) => until).map(({ type }) => type);
  const recorded = putInOrder(clocks).filter(
    ({ clock_type }, at, all) => !isRepeated || all[at - 1]?.clock_type !== clock_type,
  );
  if (recorded.map(({ clock_type }) => clock_type).join() === wanted.join()) return [];
  return [
    `happened: ${wanted.join(', ')}`,
    `recorded: ${recorded.map(({ clock_type, time }) => `${clock_type} ${time.slice(8)}`).join(', ')}`,
  ];
}
