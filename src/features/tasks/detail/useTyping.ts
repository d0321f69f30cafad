import { useEffect, useEffectEvent, useState } from 'react';
import { useUnsaved } from '@/ui/useUnsaved';

/**
 * What is typed in place of a value. It is stored when one leaves the field, or the page, which waits for that. If
 * `onSave` resolves to false, both stay, and the text can be changed or stored with the next try. `known` are the value
 * with which the typing began, and what was sent since: it may have arrived.
 */
export function useTyping(value: string, onSave: (value: string, known: readonly string[]) => unknown) {
  const [typed, setTyped] = useState<string>();
  const [known, setKnown] = useState<readonly string[]>([]);
  const [unsent, setUnsent] = useState<string>();
  const [isSaving, setSaving] = useState(false);
  function type(text: string) {
    if (typed === undefined) setKnown([value]);
    setTyped(text);
  }
  async function leave() {
    setTyped(undefined);
    setUnsent(undefined);
    if (typed === undefined || typed === value) return;
    setSaving(true);
    const isStored = (await onSave(typed, known)) !== false;
    setSaving(false);
    if (isStored) return;
    setUnsent(typed);
    setKnown([...known, typed]);
    setTyped(later => later ?? typed);
  }
  const isUnsent = typed !== undefined && typed === unsent;
  useUnsaved(typed !== undefined && typed !== value, {
    send: isUnsent ? undefined : leave,
    isSending: isSaving,
  });
  // Code may close the page too.
  const saveRest = useEffectEvent(() => isUnsent || leave());
  useEffect(() => () => void saveRest(), []);
  return { typed, isUnsent, type, leave };
}
