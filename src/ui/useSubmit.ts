import { useRef, useState } from 'react';
import { tellFailure } from '@/services/notices/failures';
import { notify } from '@/services/reporting/crashReporter';
import { isTold, isUnclear, RestError } from '@/services/rest/restError';
import { askAboutEarlierTry, type Creation, type EarlierTry } from './earlierTry';
import { countEdits } from './form/useEdit';
import { refresh } from './refresh';

interface Handlers<T> {
  readonly onSent: (result: T) => unknown;
  /** Called instead of showing the service's message, if the call is `quiet`. */
  readonly onRefused?: (refusal: RestError) => unknown;
  /** Sending it twice does no harm. */
  readonly isRepeatable?: boolean;
  /** Asked about before another try, once the outcome of one isn't known. */
  readonly creation?: Creation<T>;
}

/** After all other failures, what is open may be out of date. */
const isHarmless = (error: unknown) =>
  error instanceof RestError ? Boolean(error.error_code) : !isUnclear(error);

/**
 * For everything that is sent: one request at a time, `busy` until it has finished, and every failure shown
 * to the user; `sent` counts what has arrived. The form keeps what was typed. Without a clear answer, whatever is
 * open loads again.
 */
export function useSubmit() {
  const isRunning = useRef(false);
  const [busy, setBusy] = useState(false);
  const [sent, setSent] = useState(0);
  /** Looks for what a try may have created whose outcome isn't known. */
  const own = useRef<EarlierTry['current']>(undefined);

  async function attempt<T>(send: () => Promise<T>, handlers: Handlers<T>) {
    const { onSent, onRefused, isRepeatable, creation } = handlers;
    const earlier: EarlierTry = creation?.memory ?? own;
    const known = earlier.current;
    const isAgain = creation && known?.subject === creation.subject;
    const next = known && isAgain ? await askAboutEarlierTry(known) : 'send';
    const task = next === 'finish' ? creation?.finish : next && send;
    if (!task) return;
    if (next === 'finish') earlier.current = undefined;
    const edits = creation?.memory || creation?.sendsChanges ? undefined : countEdits();
    await new Promise<T>(start => start(task())).then(
      result => {
        if (creation) earlier.current = undefined;
        setSent(times => times + 1);
        return onSent(result);
      },
      error => {
        if (onRefused && error instanceof RestError && !isTold(error)) return onRefused(error);
        if (creation && isUnclear(error)) earlier.current = { ...creation, edits };
        if (!isHarmless(error)) refresh();
        tellFailure(error, isRepeatable);
      },
    );
  }

  async function submit<T>(send: () => Promise<T>, handlers: Handlers<T>) {
    if (isRunning.current) return;
    isRunning.current = true;
    setBusy(true);
    await attempt(send, handlers).catch(notify);
    isRunning.current = false;
    setBusy(false);
  }

  return { busy, sent, submit };
}
