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
  /** Changes what is shown by now: several answers may arrive before the screen is drawn again. */
  readonly change: (edit: (data: T) => T) => void;
}

interface Outcome<T> extends Pick<Load<T>, 'data' | 'error'> {
  readonly attempt?: string;
}

/** Loads at the start and whenever `trigger` changes. The previous data stays until new data arrives. */
export function useLoad<T>(load: () => Promise<T | undefined>, trigger: string): EditableLoad<T> {
  const [retries, setRetries] = useState(0);
  const [last, setLast] = useState<Outcome<T>>({});
  const start = useEffectEvent(load);
  const attempt = `${trigger} ${retries}`;
  /** Only its answer counts: not those of earlier loads, or from before a change. */
  const latest = useRef(0);
  useEffect(() => {
    const call = ++latest.current;
    const settle = ({ data, error }: Outcome<T>) => {
      if (call === latest.current) setLast(held => ({ data: data ?? held.data, error, attempt }));
    };
    start().then(
      data => settle({ data }),
      error => settle({ error: error ?? new Error('Failed') }),
    );
    return () => void ++latest.current;
  }, [attempt]);

  const retry = () => setRetries(times => times + 1);
  useRefresh(retry);

  return {
    data: last.data,
    error: last.error,
    isLoading: last.attempt !== attempt,
    retry,
    put(data) {
      ++latest.current;
      setLast({ data, attempt });
    },
    change(edit) {
      ++latest.current;
      setLast(({ data }) => ({ data: data && edit(data), attempt }));
    },
  };
}
