import { useEffect, useEffectEvent, useRef } from 'react';
import { FailedLoad } from './FailedLoad';

const FIRST_PAUSE_MS = 1_000;

interface Props {
  readonly error: unknown;
  readonly retry: () => void;
}

/**
 * Stands above what was loaded before. That may lack what people have just stored, and they would do it again: so it is
 * tried again by itself, after longer and longer pauses.
 */
export function FailedReload({ error, retry }: Props) {
  const tries = useRef(0);
  const again = useEffectEvent(() => {
    tries.current++;
    retry();
  });
  useEffect(() => {
    const timer = setTimeout(() => again(), FIRST_PAUSE_MS * 2 ** tries.current);
    return () => clearTimeout(timer);
  }, [error]);
  return <FailedLoad isRow error={error} retry={retry} />;
}
