import { getShown, listen } from '@/platform/navigation';

let waiting: ReadonlyMap<string, () => void> = new Map();

const isHome = () => getShown().entries[0]?.kind === 'tabs';

/**
 * What a tapped push or link opens, now or as soon as the home tabs show: never over the screens of
 * someone who is signed out. The latest of a kind counts.
 */
export function openAtHome(kind: 'push' | 'link', open: () => void) {
  if (isHome()) return open();
  waiting = new Map(waiting).set(kind, open);
}

listen(({ type }) => {
  if (type !== 'didAppear' || waiting.size === 0 || !isHome()) return;
  const push = waiting.get('push');
  const link = waiting.get('link');
  waiting = new Map();
  push?.();
  link?.();
});
