import { getShown, listen } from '@/platform/navigation';

let waiting: ReadonlyMap<string, () => void> = new Map();

const isHome = () => getShown().entries[0]?.kind === 'tabs';

/**
 * Opens the target of a tapped push message or link, as soon as the home tabs are shown: never on top of the
 * sign-in screens. Of each kind, only the latest is kept waiting.
 */
export function openAtHome(kind: 'push' | 'link', open: () => void) {
  if (isHome()) return open();
  waiting = new Map(waiting).set(kind, open);
}

export function watchHome() {
  listen(({ type }) => {
    if (type !== 'didAppear' || waiting.size === 0 || !isHome()) return;
    const push = waiting.get('push');
    const link = waiting.get('link');
    waiting = new Map();
    push?.();
    link?.();
  });
}
