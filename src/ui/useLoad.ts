import { useEffect, useEffectEvent, useState } from 'react';

export interface Load<T = unknown> {
  readonly data?: T;
  readonly isLoading: boolean;
  /** The last attempt failed. `data` may still hold the result of an earlier one. */
  readonly hasFailed: boolean;
  readonly retry: () => void;
}

interface Outcome<T> {
  readonly data?: T;
  readonly hasFailed: boolean;
  readonly attempt?: string;
}

/** Loads at the start and whenever `trigger` changes. The previous data stays until new data arrives. */
export function useLoad<T>(load: () => Promise<T | undefined>, trigger: string): Load<T> {
  const [retries, setRetries] = useState(0);
  const [last, setLast] = useState<Outcome<T>>({ hasFailed: false });
  const start = useEffectEvent(load);
  const attempt = `${trigger} ${retries}`;

  useEffect(() => {
    let isLatest = true;
    const settle = (hasFailed: boolean, data?: T) => {
      if (isLatest) setLast(held => ({ data: data ?? held.data, hasFailed, attempt }));
    };
    start().then(
      data => settle(false, data),
      () => settle(true),
    );
    return () => {
      isLatest = false;
    };
  }, [attempt]);

  return {
    data: last.data,
    hasFailed: last.hasFailed,
    isLoading: last.attempt !== attempt,
    retry: () => setRetries(retries + 1),
  };
}
