import type { ClockRequest } from '@/state/clocking';
import { getOwner, isOwn } from './ownEvents';
import type { Failure } from './send';

interface Unanswered {
  readonly payload: ClockRequest;
  /** When it was first sent. */
  readonly triedAt: number;
  readonly failure: Failure;
}

/** Within this time, another tap means the same event. After that, it means the next one. */
const SAME_MS = 300_000;

let last: (Unanswered & { readonly owner: ReturnType<typeof getOwner>; readonly since: number }) | undefined;

/** Remembers an event that has failed, because the service may have recorded it all the same. */
export function holdUnanswered(event: Unanswered) {
  last = { ...event, owner: getOwner(), since: Date.now() };
}

export function forgetUnanswered() {
  last = undefined;
}

export function findUnanswered(): Unanswered | undefined {
  if (last?.owner && isOwn(last.owner) && Date.now() - last.since < SAME_MS) return last;
}
