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

/** All other failures leave open what the service has done. */
const isRefusal = (error: unknown) =>
  error instanceof NotSent || (error instanceof RestError && Boolean(error.error_code));

/**
 * For everything that is sent: one request at a time, `busy` until it has finished, and every failure shown
 * to the user. The form keeps what was typed. Without a clear answer, whatever is open loads again.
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
        if (!isRefusal(error)) refresh();
        tellFailure(error, isRepeatable);
      })
      .catch(notify);
    isRunning.current = false;
    setBusy(false);
  }

  return { busy, submit };
}
