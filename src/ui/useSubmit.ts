import { useRef, useState } from 'react';
import { NotSent, tellFailure } from '@/services/notices/failures';
import { notify } from '@/services/reporting/crashReporter';
import { isTold, RestError } from '@/services/rest/restError';
import { refresh } from './refresh';

interface Handlers<T> {
  readonly onSent: (result: T) => unknown;
  /** Called instead of showing the service's message, if the call is `quiet`. */
  readonly onRefused?: (refusal: RestError) => unknown;
  /** Sending it twice does no harm. */
  readonly isRepeatable?: boolean;
}

/**
 * For everything that is sent: one request at a time, `busy` until it has finished, and every failure shown
 * to the user. The form keeps what was typed. After a lost answer, whatever is open loads again.
 */
export function useSubmit() {
  const isRunning = useRef(false);
  const [busy, setBusy] = useState(false);

  async function submit<T>(send: () => Promise<T>, { onSent, onRefused, isRepeatable }: Handlers<T>) {
    if (isRunning.current) return;
    isRunning.current = true;
    setBusy(true);
    await new Promise<T>(start => start(send()))
      .then(onSent, error => {
        if (onRefused && error instanceof RestError && !isTold(error)) return onRefused(error);
        if (!(error instanceof RestError || error instanceof NotSent)) refresh();
        tellFailure(error, isRepeatable);
      })
      .catch(notify);
    isRunning.current = false;
    setBusy(false);
  }

  return { busy, submit };
}
