import type { Permission, PermissionStatus } from './types';

const answers = { granted: 'granted', prompt: 'denied', denied: 'blocked' } as const;

/** Browsers only ask when the feature is used. `use` does that, and resolves to whether it was allowed. */
export function pagePermission(
  name: 'camera' | 'geolocation',
  isThere: boolean,
  use: () => Promise<boolean>,
): Permission {
  // Safari says "prompt" even after the user has agreed.
  let isAllowed = false;

  async function check(): Promise<PermissionStatus> {
    if (!isThere) return 'unavailable';
    // The types know fewer names than browsers do, and some browsers don't support this at all.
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
