import { useEffect, useEffectEvent, useState } from 'react';

/** What is typed in place of a value. It is stored when one leaves the field, or the page. */
export function useTyping(value: string, onSave: (value: string) => unknown) {
  const [typed, setTyped] = useState<string>();
  function leave() {
    setTyped(undefined);
    if (typed !== undefined && typed !== value) onSave(typed);
  }
  // Browsers don't report that a field has lost the focus when its page closes.
  const saveRest = useEffectEvent(leave);
  useEffect(() => () => saveRest(), []);
  return { typed, type: setTyped, leave };
}
