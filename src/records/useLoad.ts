import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useRefresh } from './refresh';

/** What a screen loads, as one value. */
export interface Load<T = unknown> {
  readonly data?: T;
  /** Why the last attempt has failed. `data` may still hold the result of an earlier one. */
  readonly error?: unknown;
  readonly isLoading: boolean;
  readonly retry: () => void;
}

export interface EditableLoad<T> extends Load<T> {
  /** Shows what a form has saved, without another request. */
  readonly put: (data: T) => void;
  /** The same for a part of it: several may change before the first of them is drawn. */
  readonly change: (update: (held: T) => T) => void;
}

interface Outcome<T> extends Pick<Load<T>, 'data' | 'error'> {
  readonly attempt?: string;
}

interface Options {
  /** People use it as it has loaded, such as a page of another site: it isn't loaded again with all else that is open. */
  readonly isFixed?: boolean;
}

/** Loads at the start and whenever `trigger` changes. The previous data stays until new data arrives. */
export function useLoad<T>(
  load: () => Promise<T | undefined>,
  trigger: string,
  { isFixed }: Options = {},
): EditableLoad<T> {
  const [retries, setRetries] = useState(0);
  const [last, setLast] = useState<Outcome<T>>({});
  const start = useEffectEvent(load);
  const attempt = `${trigger} ${retries}`;
  /** Only its answer counts: not those of earlier loads, or from before a change. */
  const latest = useRef(0);
  const shown = useRef({ trigger, attempt });
  useEffect(() => {
    const call = ++latest.current;
    shown.current = { trigger, attempt };
    const settle = ({ data, error }: Outcome<T>) => {
      if (call === latest.current) setLast(held => ({ data: data ?? held.data, error, attempt }));
    };
    start().then(
      data => settle({ data }),
      error => settle({ error: error ?? new Error('Failed') }),
    );
    return () => void ++latest.current;
  }, [trigger, attempt]);

  /** Whoever waits for an answer calls this as it was when they sent something. */
  function show(next: (held?: T) => T | undefined) {
    const now = shown.current;
    if (now.trigger !== trigger) return;
    ++latest.current;
    setLast(held => ({ data: next(held.data), attempt: now.attempt }));
  }
  const retry = () => setRetries(times => times + 1);
  useRefresh(() => isFixed || retry());

  return {
    data: last.data,
    error: last.error,
    isLoading: last.attempt !== attempt,
    retry,
    put: data => show(() => data),
    change: update => show(held => held && update(held)),
  };
}
