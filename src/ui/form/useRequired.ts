import { useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';

/**
 * For a text that a form can't be sent without. If it is missing, `check` takes the user to its field, which
 * says so below itself. The field needs the props in `field`.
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
