/*
 * Checks for an update, downloads it while passing on the progress, and tells whether it is
 * mandatory. Label and mandatory flag are both read from a manifest: the running one or the one
 * just fetched.
 */
import { reloadAppAsync } from 'expo';
import {
  addUpdatesStateChangeListener,
  checkForUpdateAsync,
  fetchUpdateAsync,
  isEnabled,
  manifest,
  reloadAsync,
} from 'expo-updates';
import type { Updates } from './updates.types';

/** What `app.config.ts` writes into each published update. */
interface UpdateFacts {
  readonly label?: string;
  readonly mandatory?: boolean;
}

/**
 * If any level of the manifest is missing, the result is an empty object, so callers need only
 * handle missing fields.
 */
function getFacts(published: object): UpdateFacts {
  const { extra } = published as { extra?: { expoClient?: { extra?: { update?: UpdateFacts } } } };
  return extra?.expoClient?.extra?.update ?? {};
}

export const updates: Updates = {
  async sync(onProgress) {
    if (!isEnabled) return null;
    const { isAvailable } = await checkForUpdateAsync();
    if (!isAvailable) return null;
    // The library tells a share from 0 to 1, hence the total of 1.
    const watch = addUpdatesStateChangeListener(({ context }) => onProgress(context.downloadProgress, 1));
    try {
      const fetched = await fetchUpdateAsync();
      return fetched.isNew ? { mandatory: getFacts(fetched.manifest).mandatory === true } : null;
    } finally {
      // Also reached when the download fails, so no listener outlives its call.
      watch.remove();
    }
  },
  getLabel: () => getFacts(manifest).label ?? '',
  /** Only `reloadAsync` starts an update that has just been installed. */
  restart: () => (isEnabled ? reloadAsync() : reloadAppAsync()),
};
