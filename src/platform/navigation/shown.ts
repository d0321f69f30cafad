import { createValue } from '../value';
import type { Entry, Layout, NavigationEvent, Overlay } from './types';

/** Everything that is shown. Commands replace this state, and the hosts draw it. */
interface Shown {
  readonly entries: readonly Entry[];
  readonly overlays: readonly Overlay[];
  /** By screen id. Kept apart from the entries: props and options contain functions and can change. */
  readonly layouts: ReadonlyMap<string, Layout>;
  /** How much is on its way to the service, whichever screens are open by now. */
  readonly sending: number;
}

const shown = createValue<Shown>({ entries: [], overlays: [], layouts: new Map(), sending: 0 });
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

export function screensOf(entry: Entry) {
  if (entry.kind === 'screen') return [entry.id];
  return entry.kind === 'tabs' ? entry.tabs : entry.screens;
}

/** The id of the screen that the user is on, overlays aside. */
export function topScreen({ entries }: Shown): string | undefined {
  const top = entries.at(-1);
  if (top?.kind === 'tabs') return top.tabs[top.selected];
  return top && screensOf(top).at(-1);
}

/** Whether something that was entered there would be lost with the screen. */
export const isUnsaved = (id: string) => Boolean(getShown().layouts.get(id)?.options?.isUnsaved);

export const isAnyUnsaved = () => getShown().sending > 0 || [...getShown().layouts.keys()].some(isUnsaved);

/** Until this has ended, the browser asks before it closes the page, and nothing offers a restart. */
export function whileSending<T>(work: Promise<T>) {
  const count = (change: number) => show({ sending: getShown().sending + change });
  count(1);
  return work.finally(() => count(-1));
}

/** For whatever would end all screens at once. */
export const untilAllIsSaved = () =>
  new Promise<void>(resolve => {
    const stop = watchShown(look);
    function look() {
      if (isAnyUnsaved()) return;
      stop();
      resolve();
    }
    look();
  });

/** Whether going back has any effect, even if an overlay only swallows it. Tabs can have steps of their own. */
export const canGoBack = (now: Shown) =>
  now.overlays.length > 0 ||
  now.entries.length > 1 ||
  Boolean(now.layouts.get(topScreen(now) ?? '')?.options?.onBack);
