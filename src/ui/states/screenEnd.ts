import { useEffect, useId } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { createValue } from '@/platform/value';

/** For sheets, dialogs and keypads, beside which only the top of the window is free. */
export const WHOLE = Number.POSITIVE_INFINITY;

const ends = createValue<ReadonlyMap<string, number>>(new Map());

function change(part: (all: Map<string, number>) => unknown) {
  const all = new Map(ends.get());
  part(all);
  ends.set(all);
}

/**
 * Keeps short notices clear of what lies at the end of a screen, such as a bar of buttons. Its view needs the
 * returned `onLayout`, unless the height is given.
 */
export function useScreenEnd(height = 0) {
  const id = useId();
  useEffect(() => {
    change(all => all.set(id, all.get(id) ?? height));
    return () => change(all => all.delete(id));
  }, [id, height]);
  return ({ nativeEvent }: LayoutChangeEvent) => change(all => all.set(id, nativeEvent.layout.height));
}

/** The height of what ends the screen that was opened last, above what the system covers. */
export const useEndHeight = () => ends.useValue(all => [...all.values()].at(-1) ?? 0);
