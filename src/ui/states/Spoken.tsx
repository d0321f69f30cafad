import { useEffect, useEffectEvent, useRef } from 'react';
import { speak } from '@/platform/screenReader/speak';

interface Props {
  readonly text: string;
  /** Says nothing before the text has changed. */
  readonly onlyChanges?: boolean;
}

/** Has screen readers say what shows beside it. */
export function Spoken({ text, onlyChanges }: Props) {
  const isKnown = useRef(onlyChanges);
  const tell = useEffectEvent((now: string) => {
    if (!isKnown.current) speak(now);
    isKnown.current = false;
  });
  useEffect(() => tell(text), [text]);
  return null;
}
