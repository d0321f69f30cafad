import { AppState } from 'react-native';

type Watcher = (isReturn: boolean) => void;
const watchers = new Set<Watcher>();
let stop = () => {};

function start() {
  const tell = (isReturn: boolean) => {
    for (const watcher of watchers) watcher(isReturn);
  };
  const timer = setInterval(tell, 1000, false);
  const watch = AppState.addEventListener('change', state => {
    if (state === 'active') tell(true);
  });
  return () => {
    clearInterval(timer);
    watch.remove();
  };
}

/** Calls back each second, and at once when people return to the app: timers stand still in the background. */
export function watchTime(watcher: Watcher) {
  if (!watchers.size) stop = start();
  watchers.add(watcher);
  return () => {
    watchers.delete(watcher);
    if (!watchers.size) stop();
  };
}
