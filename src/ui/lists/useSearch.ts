import { useRef, useState } from 'react';

/** The text to search for, which follows the typing after a pause. */
export function useSearch(pause = 500) {
  const [text, setText] = useState('');
  const [isTyping, setTyping] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  function onSearch(typed: string) {
    clearTimeout(timer.current);
    setTyping(true);
    timer.current = setTimeout(() => {
      setText(typed);
      setTyping(false);
    }, pause);
  }
  return { text, isTyping, onSearch };
}
