import { createNavigationContainerRef, type NavigationState } from '@react-navigation/native';
import { leave } from './commands';
import { getShown } from './shown';
import type { Entry } from './types';

export const container = createNavigationContainerRef();

const toRoute = (entry: Entry) =>
  entry.kind === 'modal'
    ? { key: `modal ${entry.id}`, name: 'modal', state: toStack(entry.screens) }
    : { key: entry.id, name: entry.kind };

const toStack = (screens: readonly string[]) => ({
  index: screens.length - 1,
  routes: screens.map((key, index) => ({ key, name: index === 0 ? 'dialog' : 'pushed' })),
});

export const toState = (entries: readonly Entry[]) => ({
  index: entries.length - 1,
  routes: entries.map(toRoute),
});

let mirrored: readonly Entry[] | undefined;

/**
 * Hands the new entries to the navigation library. Runs directly after a command, not after the next render,
 * because a screen that is being closed must keep its content.
 */
export function mirror() {
  const { entries } = getShown();
  // Without entries, the host removes the container.
  if (entries === mirrored || entries.length === 0 || !container.isReady()) return;
  mirrored = entries;
  container.resetRoot(toState(entries));
}

/** Screens that are missing in the library's state have been closed by the user with a gesture. */
export function adopt(state?: NavigationState) {
  if (!state) return;
  const kept = new Set(
    state.routes.flatMap(({ key, state: inner }) => [key, ...(inner?.routes ?? []).map(route => route.key)]),
  );
  const ids = getShown().entries.flatMap(entry => (entry.kind === 'modal' ? entry.screens : entry.id));
  const gone = ids.filter(id => !kept.has(id));
  if (gone.length > 0) leave(gone);
}
