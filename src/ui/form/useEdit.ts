import { createContext, use, useEffect, useId, useState } from 'react';

/** The form around a field. */
export const Edited = createContext({ tell(_field: string, _isChanged: boolean) {} });

/**
 * For the value of a field: call the result before somebody changes it. What the app fills in is no change, and
 * neither is a text that was typed and deleted again.
 */
export function useEdit(value?: string | null) {
  const { tell } = use(Edited);
  const field = useId();
  const now = value ?? '';
  const [start, setStart] = useState<string>();
  const isChanged = start !== undefined && start !== now;
  useEffect(() => tell(field, isChanged), [tell, field, isChanged]);
  return () => setStart(held => held ?? now);
}
