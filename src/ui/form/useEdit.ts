import { createContext, use, useEffect, useId, useState } from 'react';

/** The form around a field. */
export const Edited = createContext({
  /** How often it has been saved. */
  saves: 0,
  tell(_field: string, _isChanged: boolean) {},
});

/**
 * For the value of a field: call the result before somebody changes it. What the app fills in is no change, and
 * neither is a text that was typed and deleted again.
 */
export function useEdit(value?: string | null) {
  const { saves, tell } = use(Edited);
  const field = useId();
  const now = value ?? '';
  const [start, setStart] = useState<{ readonly saves: number; readonly value: string }>();
  const isTouched = start?.saves === saves;
  const isChanged = isTouched && start.value !== now;
  useEffect(() => tell(field, isChanged), [tell, field, isChanged]);
  return () => setStart(held => (held?.saves === saves ? held : { saves, value: now }));
}
