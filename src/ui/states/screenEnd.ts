import { use, useEffect, useId } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { topScreen, useShown } from '@/platform/navigation';
import { createValue } from '@/platform/value';
import { ComponentId } from '../ComponentId';

/** For sheets, dialogs and keypads, beside which only the top of the window is free. */
export const WHOLE = Number.POSITIVE_INFINITY;

interface End {
  readonly screen?: string;
  readonly height: number;
}

const ends = createValue<ReadonlyMap<string, End>>(new Map());

function change(part: (all: Map<string, End>) => unknown) {
  const all = new Map(ends.get());
  part(all);
  ends.set(all);
}

/**
 * Keeps notices clear of what lies at the end of a screen, such as a bar of buttons. Its view needs the returned
 * `onLayout`, unless the height is given. What lies around the screens names the one that it belongs to.
 */
export function useScreenEnd(height = 0, around?: string) {
  const id = useId();
  const within = use(ComponentId);
  const screen = around ?? within;
  useEffect(() => {
    change(all => all.set(id, { screen, height: all.get(id)?.height ?? height }));
  }, [id, screen, height]);
  useEffect(() => () => change(all => all.delete(id)), [id]);
  return ({ nativeEvent }: LayoutChangeEvent) =>
    change(all => all.set(id, { screen, height: nativeEvent.layout.height }));
}

function heightOf(all: readonly End[], top?: string) {
  const dialog = all.filter(({ screen }) => !screen).at(-1);
  if (dialog) return dialog.height;
  return all.reduce((sum, { screen, height }) => (screen === top ? sum + height : sum), 0);
}

/** The height of what stands at the end of the screen or dialog on top, above what the system covers. */
export function useEndHeight() {
  const top = useShown(topScreen);
  return ends.useValue(all => heightOf([...all.values()], top));
}
