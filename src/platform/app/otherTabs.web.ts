import type { OtherTabs } from './otherTabs.types';

/** The name of a lock that all open tabs share. */
const OPEN = 'open tab';

/** Missing on pages without TLS. */
const locks: LockManager | undefined = navigator.locks;

export const otherTabs: OtherTabs = {
  onChange: (wanted, changed) =>
    window.addEventListener('storage', ({ key, newValue }) => {
      if (key === wanted) changed(newValue);
    }),
  announce: () => void locks?.request(OPEN, { mode: 'shared' }, () => new Promise(() => {})),
  async areOpen() {
    const { held = [] } = (await locks?.query()) ?? {};
    return held.filter(({ name }) => name === OPEN).length > 1;
  },
};
