import { useEffect } from 'react';
import { storage } from '@/platform/storage';
import { useLoad } from '@/records/useLoad';
import { notify } from '@/services/reporting/crashReporter';
import { parseJson } from '@/services/rest/parseJson';
import { StorageKeys } from '@/services/storageKeys';

/** One at a time: a founder describes the company first, and builds it then. */
interface Draft<T> {
  /** Which company and which form it belongs to. */
  readonly of: string;
  readonly typed: T;
}

export const forgetDraft = () => storage.removeItem(StorageKeys.FOUNDING).catch(notify);

async function read<T>(of: string): Promise<{ readonly typed?: T }> {
  try {
    const draft = parseJson((await storage.getItem(StorageKeys.FOUNDING)) || 'null') as Draft<T> | undefined;
    return draft?.of === of ? draft : {};
  } catch (error) {
    notify(error);
    return {};
  }
}

/** What was typed before the app was closed, if anything; undefined until that is known. */
export const useDraft = <T>(of: string) => useLoad(() => read<T>(of), of).data;

/** Keeps on the device what the service doesn't have yet. */
export function useKeptDraft<T>(of: string, typed: T) {
  const draft = JSON.stringify({ of, typed } satisfies Draft<T>);
  useEffect(() => {
    storage.setItem(StorageKeys.FOUNDING, draft).catch(notify);
  }, [draft]);
}
