import { inTurn } from '@/platform/app/inTurn';

let count = 0;

/**
 * Whether a clock event is on its way to the service, or to the device's storage. Until it is there, another tap
 * would mean the same event.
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

let questions = 0;

/** Whether the user is just making an event on the device. What they mean must not change under their hands. */
export const isMaking = () => questions > 0;

export function* whileMaking<T, R>(work: Generator<T, R>) {
  questions += 1;
  try {
    return yield* work;
  } finally {
    questions -= 1;
  }
}
