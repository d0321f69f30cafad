import { useRef, useState } from 'react';
import { whileSending } from '@/platform/navigation';
import { makeRoom } from '@/services/notices';
import { NotSent, tellFailure } from '@/services/notices/failures';
import { notify } from '@/services/reporting/crashReporter';
import { isTold, isUnclear, mayRepeat, RestError } from '@/services/rest/restError';
import { refresh } from './refresh';

interface Handlers<T> {
  readonly onSent: (result: T) => unknown;
  /** Called instead of showing the service's message, if the call is `quiet`. */
  readonly onRefused?: (refusal: RestError) => unknown;
  /** Sending it twice does no harm, which `changeRecord` and `postRemoval` say themselves. */
  readonly isRepeatable?: boolean;
}

/**
 * For everything that is sent: one request at a time, `busy` until it has finished, and every failure shown to the
 * user. `isRefused` is for a form that leaves its check to the service: its `FormPage` then marks what is empty. The
 * form keeps what was typed. Whatever is open loads again after a refusal, as somebody may have been faster, and
 * without a clear answer.
 */
export function useSubmit() {
  const isRunning = useRef(false);
  const [busy, setBusy] = useState(false);
  const [isRefused, setRefused] = useState(false);

  const attempt = <T>(send: () => Promise<T>, { onSent, onRefused, isRepeatable }: Handlers<T>) =>
    whileSending(new Promise<T>(start => start(send()))).then(onSent, error => {
      const canRepeat = isRepeatable || mayRepeat(error);
      const isAnswered = error instanceof RestError;
      if (isAnswered && error.error_code) setRefused(true);
      const isClear = canRepeat || !isUnclear(error);
      if (onRefused && isAnswered && isClear && !isTold(error)) return onRefused(error);
      if (isAnswered || isUnclear(error) || error instanceof NotSent) refresh();
      tellFailure(error, canRepeat);
    });

  async function submit<T>(send: () => Promise<T>, handlers: Handlers<T>) {
    if (isRunning.current) return;
    isRunning.current = true;
    // What was said about an earlier try no longer holds.
    makeRoom();
    setBusy(true);
    await attempt(send, handlers).catch(notify);
    isRunning.current = false;
    setBusy(false);
  }

  return { busy, isRefused, submit };
}
