import { useEffect, useEffectEvent, useState } from 'react';

export interface Load<T = unknown> {
  readonly data?: T;
  readonly isLoading: boolean;
  /** The last attempt came to nothing. What an earlier one brought is still there. */
  readonly hasFailed: boolean;
  readonly retry: () => void;
}

interface Outcome<T> {
  readonly data?: T;
  readonly hasFailed: boolean;
  readonly attempt?: string;
}

/** Loads at first and with each new occasion; until the reply comes, and when it brings nothing, the last one stays. */
export function useLoad<T>(load: () => Promise<T | undefined>, occasion: string): Load<T> {
  const [retries, setRetries] = useState(0);
  const [last, setLast] = useState<Outcome<T>>({ hasFailed: false });
  const start = useEffectEvent(load);
  const attempt = `${occasion} ${retries}`;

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
