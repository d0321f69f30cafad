import { canGoBack, emit, getShown, isUnsaved, screensOf, show, topScreen } from './shown';
import type { Entry, Layout, Options, Overlay, Root } from './types';

type Stack = readonly string[];

const isModal = (entry: Entry) => entry.kind === 'modal';
const holds = (entry: Entry, id: string) => entry.id === id || screensOf(entry).includes(id);
const findHolder = (id: string) => getShown().entries.find(entry => holds(entry, id));

/** Replaces all entries, and returns the ids of the screens that are gone. */
function replace(entries: readonly Entry[], added: readonly Layout[] = []) {
  const before = getShown();
  const ids = new Set(entries.flatMap(screensOf));
  const gone = before.entries.flatMap(screensOf).filter(id => !ids.has(id));
  const layouts = new Map([...before.layouts, ...added.map(layout => [layout.id, layout] as const)]);
  for (const id of gone) layouts.delete(id);
  show({ entries, layouts });
  return gone;
}

function change(entries: readonly Entry[], added?: Layout) {
  const modals = getShown().entries.filter(isModal);
  for (const id of replace(entries, added && [added])) emit({ type: 'popped', id });
  for (const { id } of modals)
    if (!entries.some(entry => entry.id === id)) emit({ type: 'modalDismissed', id });
}

/**
 * Changes the stack to which an entry belongs. A modal has its own; all other entries share the root stack,
 * and modals stay on top of it.
 */
function changeStack(holder: Entry | undefined, next: (stack: Stack) => Stack, added?: Layout) {
  const { entries } = getShown();
  if (!holder) return;
  if (holder.kind === 'modal') {
    const changed = { ...holder, screens: next(holder.screens) };
    return change(
      entries.map(entry => (entry === holder ? changed : entry)),
      added,
    );
  }
  const root = entries.filter(entry => !isModal(entry));
  const kept = next(root.map(({ id }) => id)).map(
    id => root.find(entry => entry.id === id) ?? ({ kind: 'screen', id } as const),
  );
  change([...kept, ...entries.filter(isModal)], added);
}

/** Removes screens that the user has closed without a command, by going back or with a gesture. */
export function leave(ids: Stack) {
  const { entries } = getShown();
  change(
    entries.flatMap(entry => {
      if (entry.kind !== 'modal') return ids.includes(entry.id) ? [] : entry;
      const screens = entry.screens.filter(id => !ids.includes(id));
      return screens.length > 0 ? { ...entry, screens } : [];
    }),
  );
}

let roots = 0;

export const navigation = {
  setRoot(root: Root) {
    const layouts = 'stack' in root ? root.stack : root.tabs;
    emit({ type: 'command', name: 'setRoot', layout: layouts[0] });
    const ids = layouts.map(({ id }) => id);
    const entries: Entry[] =
      'stack' in root
        ? ids.map(id => ({ kind: 'screen', id }))
        : // The tabs of every root have the same ids, so only a new id here makes them render again.
          [{ kind: 'tabs', id: `tabs-${++roots}`, tabs: ids, selected: 0 }];
    replace(entries, layouts);
  },
  /** If the id is unknown, the screen goes onto the topmost stack. */
  push(onto: string, layout: Layout) {
    emit({ type: 'command', name: 'push', layout });
    changeStack(findHolder(onto) ?? getShown().entries.at(-1), stack => [...stack, layout.id], layout);
  },
  /**
   * Closes this screen only, because a notification may have opened another one above it. The first screen of a modal
   * takes the modal along, and the lowest one of all stays.
   */
  pop(id: string) {
    emit({ type: 'command', name: 'pop', id });
    const holder = findHolder(id);
    if (holder?.kind === 'modal' && holder.id === id)
      return change(getShown().entries.filter(entry => entry !== holder));
    changeStack(holder, stack => stack.filter((other, at) => at === 0 || other !== id));
  },
  popTo(id: string) {
    emit({ type: 'command', name: 'popTo', id });
    // All tabs together are the first entry of the stack, so the id of a single tab isn't found there.
    changeStack(findHolder(id), stack => stack.slice(0, Math.max(stack.indexOf(id), 0) + 1));
  },
  popToRoot(id: string) {
    emit({ type: 'command', name: 'popToRoot', id });
    changeStack(findHolder(id), stack => stack.slice(0, 1));
  },
  showModal(layout: Layout) {
    emit({ type: 'command', name: 'showModal', layout });
    change([...getShown().entries, { kind: 'modal', id: layout.id, screens: [layout.id] }], layout);
  },
  dismissModal(id: string) {
    emit({ type: 'command', name: 'dismissModal', id });
    change(getShown().entries.filter(entry => !(isModal(entry) && holds(entry, id))));
  },
  /** Replaces one with the same id in its place. What hides everything else stays on top. */
  showOverlay(overlay: Overlay) {
    const { overlays } = getShown();
    const isShown = overlays.some(({ id }) => id === overlay.id);
    const put = overlays.map(other => (other.id === overlay.id ? overlay : other));
    const all = isShown ? put : [...overlays, overlay];
    show({ overlays: [...all.filter(one => !one.isOpaque), ...all.filter(one => one.isOpaque)] });
  },
  dismissOverlay(id: string) {
    show({ overlays: getShown().overlays.filter(overlay => overlay.id !== id) });
  },
  mergeOptions(id: string, options: Options) {
    merge(id, ({ options: held }) => ({
      options: { ...held, ...options, topBar: { ...held?.topBar, ...options.topBar } },
    }));
  },
  updateProps(id: string, props: object) {
    merge(id, ({ props: held }) => ({ props: { ...held, ...props } }));
  },
  selectTab(index: number) {
    show({
      entries: getShown().entries.map(entry =>
        entry.kind === 'tabs' ? { ...entry, selected: index } : entry,
      ),
    });
    emit({ type: 'tabSelected', index });
  },
  /**
   * Shows a tab by the id of its screen, and closes what is above, down to a screen where something entered would be
   * lost. False if there is no such tab.
   */
  showTab(id: string): boolean {
    const [home, ...above] = getShown().entries;
    const index = home?.kind === 'tabs' ? home.tabs.indexOf(id) : -1;
    if (index < 0) return false;
    navigation.selectTab(index);
    const open = above.flatMap(screensOf);
    leave(open.slice(open.findLastIndex(isUnsaved) + 1));
    return true;
  },
  /** For Android's back key and the browser's back button. False if there is nothing to go back to. */
  back(): boolean {
    const now = getShown();
    const overlay = now.overlays.at(-1);
    const top = topScreen(now);
    const onBack = top && now.layouts.get(top)?.options?.onBack;
    if (overlay) overlay.onBack?.();
    else if (onBack) onBack();
    else if (top && canGoBack(now)) leave([top]);
    else return false;
    return true;
  },
};

function merge(id: string, part: (held: Layout) => Partial<Layout>) {
  const { layouts } = getShown();
  const held = layouts.get(id);
  if (held) show({ layouts: new Map(layouts).set(id, { ...held, ...part(held) }) });
}
