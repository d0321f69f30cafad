import { useEffect, useEffectEvent, useState } from 'react';

/**
 * What is typed in place of a value. It is stored when one leaves the field, or the page. If `onSave` resolves to false,
 * it stays, to be changed or stored with the next try. `before` is the value with which the typing began.
 */
export function useTyping(value: string, onSave: (value: string, before: string) => unknown) {
  const [typed, setTyped] = useState<string>();
  const [before, setBefore] = useState(value);
  const [unsent, setUnsent] = useState<string>();
  function type(text: string) {
    if (typed === undefined) setBefore(value);
    setTyped(text);
  }
  async function leave() {
    setTyped(undefined);
    setUnsent(undefined);
    if (typed === undefined || typed === value || (await onSave(typed, before)) !== false) return;
    setUnsent(typed);
    setTyped(later => later ?? typed);
  }
  // Browsers don't report that a field has lost the focus when its page closes.
  const saveRest = useEffectEvent(leave);
  useEffect(() => () => void saveRest(), []);
  return { typed, isUnsent: typed !== undefined && typed === unsent, type, leave };
}
