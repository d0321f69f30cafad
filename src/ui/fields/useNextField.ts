import { type RefObject, use, useEffect } from 'react';
import type { TextInputInstance } from 'react-native';
import { InSight } from '@/platform/navigation/inSight';

/** All text fields that can be written in, in no order. */
const fields = new Set<TextInputInstance>();

const FOLLOWING = 4;
const isBefore = (one: TextInputInstance, other: TextInputInstance) =>
  (one.compareDocumentPosition(other) & FOLLOWING) > 0;

/** For the return key: goes on to the next field, and closes the keyboard after the last one. */
export function useNextField(input: RefObject<TextInputInstance | null>, disabled: boolean) {
  // Phones would let people type into a hidden one.
  const isOpen = use(InSight) && !disabled;
  useEffect(() => {
    const field = input.current;
    if (!field || !isOpen) return;
    fields.add(field);
    return () => void fields.delete(field);
  }, [input, isOpen]);

  return () => {
    const own = input.current;
    if (!own) return;
    const [next] = [...fields]
      .filter(field => isBefore(own, field))
      .sort((one, other) => (isBefore(one, other) ? -1 : 1));
    if (next) next.focus();
    else own.blur();
  };
}
