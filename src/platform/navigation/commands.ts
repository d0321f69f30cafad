import { isRegistered, loadScreen } from './screens';
import { emit, getShown, screensOf, show } from './shown';
import type { Entry, Layout, Options, Overlay, Root } from './types';

const idsOf = (entries: readonly Entry[]) => entries.flatMap(screensOf);

/** Shows the new entries, forgets the screens that went, and tells who they were. */
function change(entries: readonly Entry[], added: readonly Layout[] = [], silently = false) {
  const before = getShown();
  const now = new Set(idsOf(entries));
  const gone = idsOf(before.entries).filter(id => !now.has(id));
  const layouts = new Map([...before.layouts, ...added.map(one => [one.id, one] as const)]);
  for (const id of gone) layouts.delete(id);
  for (const { name } of added) void loadScreen(name);
  show({ entries, layouts });
  if (silently) return;
  const modals = before.entries.filter(
    one => one.kind === 'modal' && !entries.some(({ id }) => id === one.id),
  );
  for (const id of gone) emit({ type: 'popped', id });
  for (const { id } of modals) emit({ type: 'modalDismissed', id });
}

const holds = (entry: Entry, id: string) => entry.id === id || screensOf(entry).includes(id);
const asScreen = ({ id }: Layout): Entry => ({ kind: 'screen', id });
const isModal = (entry: Entry) => entry.kind === 'modal';

/**
 * Changes the stack that holds the screen: a modal's own one, else the root's, whose modals stay on top.
 * An unknown id means the topmost stack.
 */
function changeStack(id: string, next: (stack: readonly string[]) => readonly string[], added?: Layout) {
  const { entries } = getShown();
  const holder = entries.find(entry => holds(entry, id)) ?? entries.at(-1);
  if (!holder) return;
  if (holder.kind === 'modal') {
    const changed = { ...holder, screens: next(holder.screens) };
    change(
      entries.map(entry => (entry === holder ? changed : entry)),
      added && [added],
    );
    return;
  }
  const root = entries.filter(entry => !isModal(entry));
  const kept = next(root.map(entry => entry.id)).map(
    one => root.find(entry => entry.id === one) ?? ({ kind: 'screen', id: one } as const),
  );
  change([...kept, ...entries.filter(isModal)], added && [added]);
}

/** A tab lies in the root stack under the id of the tabs. */
const inStack = (stack: readonly string[], id: string) => Math.max(stack.indexOf(id), 0);

export const navigation = {
  setRoot(root: Root) {
    const layouts = 'stack' in root ? root.stack : root.tabs;
    emit({ type: 'command', name: 'setRoot', layout: layouts[0] });
    const entries: Entry[] =
      'stack' in root
        ? root.stack.map(asScreen)
        : [{ kind: 'tabs', id: 'tabs', tabs: root.tabs.map(({ id }) => id), selected: 0 }];
    change(entries, layouts, true);
  },
  push(onto: string, layout: Layout) {
    emit({ type: 'command', name: 'push', layout });
    changeStack(onto, stack => [...stack, layout.id], layout);
  },
  pop(id: string) {
    emit({ type: 'command', name: 'pop', id });
    changeStack(id, stack => (stack.length > 1 ? stack.slice(0, -1) : stack));
  },
  popTo(id: string) {
    emit({ type: 'command', name: 'popTo', id });
    changeStack(id, stack => stack.slice(0, inStack(stack, id) + 1));
  },
  popToRoot(id: string) {
    emit({ type: 'command', name: 'popToRoot', id });
    changeStack(id, stack => stack.slice(0, 1));
  },
  showModal(layout: Layout) {
    emit({ type: 'command', name: 'showModal', layout });
    const modal: Entry = { kind: 'modal', id: layout.id, screens: [layout.id] };
    change([...getShown().entries, modal], [layout]);
  },
  dismissModal(id: string) {
    emit({ type: 'command', name: 'dismissModal', id });
    change(getShown().entries.filter(entry => !(isModal(entry) && holds(entry, id))));
  },
  showOverlay(overlay: Overlay) {
    if (!isRegistered(overlay.name)) return;
    void loadScreen(overlay.name);
    show({ overlays: [...getShown().overlays.filter(({ id }) => id !== overlay.id), overlay] });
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
  /** What Android's back key and the browser's back button do; false when there is nothing to go back to. */
  back(): boolean {
    const { entries, overlays } = getShown();
    const over = overlays.at(-1);
    if (over) {
      over.onBack?.();
      return true;
    }
    const top = entries.at(-1);
    if (top?.kind === 'modal' && top.screens.length > 1) {
      change([...entries.slice(0, -1), { ...top, screens: top.screens.slice(0, -1) }]);
      return true;
    }
    if (entries.length < 2) return false;
    change(entries.slice(0, -1));
    return true;
  },
};

function merge(id: string, part: (held: Layout) => Partial<Layout>) {
  const { layouts } = getShown();
  const held = layouts.get(id);
  if (held) show({ layouts: new Map(layouts).set(id, { ...held, ...part(held) }) });
}
