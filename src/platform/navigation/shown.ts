import { createValue } from '../value';
import type { Entry, Layout, NavigationEvent, Overlay } from './types';

/** Everything on display. Commands replace it whole; the hosts draw what it says. */
export interface Shown {
  readonly entries: readonly Entry[];
  readonly overlays: readonly Overlay[];
  /** Props and options live here, not in the entries: they hold functions and change while shown. */
  readonly layouts: ReadonlyMap<string, Layout>;
}

const shown = createValue<Shown>({ entries: [], overlays: [], layouts: new Map() });
const listeners = new Set<(event: NavigationEvent) => void>();

export const { get: getShown, watch: watchShown, useValue: useShown } = shown;

export const show = (change: Partial<Shown>) => shown.set({ ...getShown(), ...change });

export const emit = (event: NavigationEvent) => {
  for (const listener of listeners) listener(event);
};

export function listen(listener: (event: NavigationEvent) => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const screensOf = (entry: Entry) =>
  entry.kind === 'screen' ? [entry.id] : entry.kind === 'tabs' ? entry.tabs : entry.screens;

/** The id of the screen that the user is on, overlays aside. */
export function topScreen({ entries }: Shown): string | undefined {
  const top = entries.at(-1);
  return top?.kind === 'tabs' ? top.tabs[top.selected] : top && screensOf(top).at(-1);
}

/** Whether going back does anything, be it only that an overlay swallows it. */
export const canGoBack = ({ entries, overlays }: Shown) => overlays.length > 0 || entries.length > 1;
