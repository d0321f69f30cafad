import { type ReactNode, useState } from 'react';
import { useUnsaved } from '../useUnsaved';
import { Edited } from './useEdit';

export interface Guarded {
  /**
   * Whether it asks before it closes. Unless told, it does once somebody has changed a field. False if nothing can
   * get lost, which `useEdits` knows, or if the screen asks in its own words.
   */
  readonly asksToClose?: boolean;
}

interface Props extends Guarded {
  readonly children: ReactNode;
}

/** Around the fields of a form, so that one wrong press doesn't throw away what was entered. */
export function EditGuard({ asksToClose, children }: Props) {
  // Those that have gone too: when their part of the form is folded, the form keeps their values.
  const [changed, setChanged] = useState<readonly string[]>([]);
  const tell = (field: string, isChanged: boolean) =>
    setChanged(held => {
      if (held.includes(field) === isChanged) return held;
      return isChanged ? [...held, field] : held.filter(other => other !== field);
    });
  useUnsaved(asksToClose ?? changed.length > 0);
  return <Edited value={{ tell }}>{children}</Edited>;
}
