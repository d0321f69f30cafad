import type { Permission, PermissionStatus } from './permissions.types';

const answers = { granted: 'granted', prompt: 'denied', denied: 'blocked' } as const;

/** A browser asks as soon as the facility is used; `use` tells whether the user let it. */
export function pagePermission(
  name: 'camera' | 'geolocation',
  isThere: boolean,
  use: () => Promise<boolean>,
): Permission {
  // Safari says "prompt" also after the user has agreed.
  let isAllowed = false;

  async function check(): Promise<PermissionStatus> {
    if (!isThere) return 'unavailable';
    // The types know fewer names than browsers do, and some browsers know none.
    const asked = navigator.permissions?.query({ name: name as PermissionName });
    const state = await asked?.then(
      answer => answer.state,
      () => undefined,
    );
    if (!state || state === 'prompt') return isAllowed ? 'granted' : 'denied';
    return answers[state];
  }

  return {
    check,
    async request() {
      const status = await check();
      if (status !== 'denied') return status;
      isAllowed = await use();
      return check();
    },
  };
}
