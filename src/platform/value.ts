import { useSyncExternalStore } from 'react';

/** A value that is kept outside React. Components that use it are rendered again when it changes. */
export function createValue<T>(initial: T) {
  let value = initial;
  const watchers = new Set<() => void>();

  function watch(watcher: () => void) {
    watchers.add(watcher);
    return () => void watchers.delete(watcher);
  }

  return {
    get: () => value,
    set(next: T) {
      value = next;
      for (const watcher of watchers) watcher();
    },
    watch,
    useValue: <Part>(read: (now: T) => Part) => useSyncExternalStore(watch, () => read(value)),
  };
}
