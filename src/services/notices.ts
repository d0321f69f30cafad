import { useSyncExternalStore } from 'react';

export interface Notice {
  readonly text: string;
  /** Stays 10 seconds and carries a close action, for texts that may be read twice. */
  readonly long: boolean;
}

let notice: Notice | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;
const watchers = new Set<() => void>();

function show(next?: Notice) {
  clearTimeout(timer);
  notice = next;
  if (next) timer = setTimeout(closeNotice, next.long ? 10_000 : 3_000);
  for (const watch of watchers) watch();
}

export const showBriefMessage = (text: string, long = false) => show({ text, long });
export const closeNotice = () => show();

const subscribe = (watch: () => void) => {
  watchers.add(watch);
  return () => void watchers.delete(watch);
};

/** For the snackbar that draws it. */
export const useNotice = () => useSyncExternalStore(subscribe, () => notice);
