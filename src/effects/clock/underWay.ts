import { inTurn } from '@/platform/app/inTurn';
import { getSession } from '@/services/session';

let count = 0;

/**
 * Whether a clock event is on its way to the service. Until it is there, another tap would mean the same event.
 */
export const isSending = () => count > 0;

/** Does the work when no event is under way any more, in any tab, because until then nothing can be concluded. */
export const afterSending = <T>(work: () => Promise<T>) => inTurn('clocks', work);

export function whileSending<T>(work: () => Promise<T>) {
  count += 1;
  return afterSending(work).finally(() => {
    count -= 1;
  });
}

/** In which session. What somebody else has left open must not keep the next user from clocking. */
let making: object | undefined;

/** Whether the user is just making an event. What they mean must not change under their hands. */
export const isMaking = () => making === getSession();

/** Returns what to call in the end. */
export function startMaking() {
  const session = getSession();
  making = session;
  return () => {
    if (making === session) making = undefined;
  };
}
