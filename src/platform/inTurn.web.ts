import type { InTurn } from './inTurn.types';

const LONGEST_MS = 30_000;

/** Rejects when its turn doesn't come: some browsers stop a hidden tab in the middle of its work. */
export const inTurn: InTurn = async (name, work) =>
  await navigator.locks.request(name, { signal: AbortSignal.timeout(LONGEST_MS) }, work);
