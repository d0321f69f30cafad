import { useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';

/**
 * For the only field of a dialog. If its text is missing, `check` puts the caret into it, and the field says so
 * below itself. It needs the props in `field`. Forms have `useChecks`.
 */
export function useRequired(text: string, complaint: string) {
  const inputRef = useRef<TextInputInstance>(null);
  const [isMissed, setMissed] = useState(false);

  function check() {
    setMissed(!text);
    if (!text) inputRef.current?.focus();
    return text !== '';
  }
  return { check, field: { inputRef, required: true, error: isMissed && !text ? complaint : undefined } };
}
