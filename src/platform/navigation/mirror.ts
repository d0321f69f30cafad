import { createNavigationContainerRef, type NavigationState } from '@react-navigation/native';
import { leave } from './commands';
import { getShown } from './shown';
import type { Entry } from './types';

export const container = createNavigationContainerRef();

const keyOf = ({ kind, id }: Entry) => (kind === 'modal' ? `modal ${id}` : id);

const toRoute = (entry: Entry) => ({
  key: keyOf(entry),
  name: entry.kind,
  state: entry.kind === 'modal' ? toStack(entry.screens) : undefined,
});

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

/**
 * Screens that are missing in the library's state have been closed by the user with a gesture. A modal that opens
 * while another screen still comes in has no state of its own yet.
 */
export function adopt(state?: NavigationState) {
  if (!state) return;
  const kept = new Set(
    state.routes.flatMap(({ key, state: inner }) => [key, ...(inner?.routes ?? []).map(route => route.key)]),
  );
  const ids = getShown().entries.flatMap(entry => {
    if (entry.kind !== 'modal') return entry.id;
    const modal = state.routes.find(({ key }) => key === keyOf(entry));
    return modal && !modal.state ? [] : entry.screens;
  });
  const gone = ids.filter(id => !kept.has(id));
  if (gone.length > 0) leave(gone);
}
