import type { Alone } from './alone.types';

/** Tabs share these locks, and one that closes gives its own back. */
export const alone: Alone = async (name, work) =>
  await navigator.locks.request(name, { ifAvailable: true }, lock => (lock ? work() : undefined));
