/*
 * Skips work whose name is still in the set of running names, which this module keeps in memory.
 */
import type { Alone } from './alone.types';

const running = new Set<string>();

export const alone: Alone = async (name, work) => {
  if (running.has(name)) return undefined;
  running.add(name);
  try {
    // Without `await` the name would be free again while the work still runs.
    return await work();
  } finally {
    running.delete(name);
  }
};
