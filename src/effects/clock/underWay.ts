import { inTurn } from '@/platform/app/inTurn';
import { getSession } from '@/services/session';

/** How much is under way in each session: what somebody else has left open must not keep the next user from clocking. */
const counts = new WeakMap<object, number>();

/**
 * Whether somebody is just making a clock event, or it is on its way to the service. Until it is there, another tap would
 * mean the same event.
 */
export const isClocking = () => !!counts.get(getSession());

/** Returns what to call in the end. */
export function startClocking() {
  const session = getSession();
  const add = (change: number) => counts.set(session, (counts.get(session) ?? 0) + change);
  add(1);
  return () => void add(-1);
}

/** Does the work when no event is under way any more, in any tab, because until then nothing can be concluded. */
export const afterSending = <T>(work: () => Promise<T>) => inTurn('clocks', work);
