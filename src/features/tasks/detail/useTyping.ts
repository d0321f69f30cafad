import { useEffect, useEffectEvent, useState } from 'react';

/**
 * What is typed in place of a value. It is stored when one leaves the field, or the page. If `onSave` resolves to false,
 * it stays, to be changed or stored with the next try. `known` are the value with which the typing began, and what was
 * sent since: it may have arrived.
 */
export function useTyping(value: string, onSave: (value: string, known: readonly string[]) => unknown) {
  const [typed, setTyped] = useState<string>();
  const [known, setKnown] = useState<readonly string[]>([]);
  const [unsent, setUnsent] = useState<string>();
  function type(text: string) {
    if (typed === undefined) setKnown([value]);
    setTyped(text);
  }
  async function leave() {
    setTyped(undefined);
    setUnsent(undefined);
    if (typed === undefined || typed === value || (await onSave(typed, known)) !== false) return;
    setUnsent(typed);
    setKnown([...known, typed]);
    setTyped(later => later ?? typed);
  }
  // Browsers don't report that a field has lost the focus when its page closes.
  const saveRest = useEffectEvent(leave);
  useEffect(() => () => void saveRest(), []);
  return { typed, isUnsent: typed !== undefined && typed === unsent, type, leave };
}
