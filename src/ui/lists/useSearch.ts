import { useRef, useState } from 'react';

const PAUSE = 500;

/** The text to search for, which follows the typing after a pause. */
export function useSearch() {
  const [text, setText] = useState('');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  function onSearch(typed: string) {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setText(typed), PAUSE);
  }
  return { text, onSearch };
}
