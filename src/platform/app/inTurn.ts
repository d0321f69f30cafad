/*
 * Queues work by name: each call chains itself to the latest promise of that name.
 */
import type { InTurn } from './inTurn.types';

const latest = new Map<string, Promise<unknown>>();

export const inTurn: InTurn = async (name, work) => {
  const before = latest.get(name);
  // Given for both outcomes, so failed work doesn't block what follows.
  const done = before ? before.then(work, work) : work();
  latest.set(name, done);
  try {
    return await done;
  } finally {
    // Later work may have taken the place meanwhile, and its entry must stay.
    if (latest.get(name) === done) latest.delete(name);
  }
};
