import { tellFailure } from '@/services/notices/failures';
import { behindSpinner } from '@/services/notices/overlays';
import { postRequest } from '@/services/rest/restClient';
import { isUnclear } from '@/services/rest/restError';
import type { Id } from '@/state';
import { askAboutEarlierTry, findListed } from '@/ui/earlierTry';
import { refresh } from '@/ui/refresh';
import type { ColorNameProps } from './props';

interface Saving<T> {
  readonly path: string;
  readonly body: { readonly bundle_id?: Id; readonly [field: string]: unknown };
  /** Where a new entry can be found by its name. */
  readonly list?: string;
  readonly onSaved: (item: T) => void;
}

/** For a form that stays open until the service has its entry. Resolves to whether that is so. */
export function createSaving<T extends object>({ path, body, list, onSaved }: Saving<T>) {
  let isUnsure = false;

  /** Resolves to whether to send. */
  async function settleEarlierTry(name: unknown) {
    let found: T | undefined;
    const next = await askAboutEarlierTry(async () => {
      found = list ? await findListed<T>(list, { bundle_id: body.bundle_id }, { name }) : undefined;
      return Boolean(found);
    });
    if (next === 'finish' && found) onSaved(found);
    return next;
  }

  return async (item: Parameters<ColorNameProps['onSave']>[0]) => {
    const next = isUnsure && list ? await settleEarlierTry(item.name) : 'send';
    if (next !== 'send') return next === 'finish';
    try {
      const { data } = await behindSpinner(postRequest<T | undefined>(path, { ...item, ...body }));
      if (data) onSaved(data);
      return Boolean(data);
    } catch (error) {
      isUnsure ||= isUnclear(error);
      tellFailure(error);
      // It may have arrived all the same.
      refresh();
      return false;
    }
  };
}
