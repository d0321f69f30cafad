import type { InTurn } from './inTurn.types';

const LONGEST_MS = 30_000;

/** Rejects if its turn doesn't come, because some browsers stop hidden tabs in the middle of their work. */
export const inTurn: InTurn = async (name, work) =>
  await navigator.locks.request(name, { signal: AbortSignal.timeout(LONGEST_MS) }, work);
