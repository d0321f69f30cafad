import { storage } from '@/platform/storage';
import { notify } from '@/services/reporting/crashReporter';
import type { Path } from '@/services/rest/endpoints';
import { type Query, withQuery } from '@/services/rest/query';
import { perSession } from '@/services/session/perSession';
import { StorageKeys } from '@/services/storageKeys';
import { getStore } from '@/services/store';
import { selectors } from '@/state';
import type { Noted, Place } from './newRows';

export interface Try extends Noted {
  /** Undefined if the app was opened anew since. */
  readonly content?: string;
  readonly sentAt: number;
  /** Still under way if people have gone on without its answer. */
  readonly call?: Promise<unknown>;
  /** Another one has gone through after it: it only matters to who sends the same again. */
  readonly isPast?: boolean;
}

/** Those whose outcome isn't known, by list, with the last one first. They outlive their forms. */
export const getTries = perSession(() => new Map<string, readonly Try[]>());

/** The one that whatever is to be added to the list has to wait for. */
export const findOpen = (list: string) =>
  getTries()
    .get(list)
    ?.find(({ isPast }) => !isPast);

export const keyOf = ({ path, query }: Pick<Place<Path>, 'path' | 'query'>) =>
  withQuery(path, query as Query);

/** So long after it was asked for, nobody pays out a sum any more. */
export const PAID_WITHIN_MS = 5 * 60_000;

function ownerOf(place: Place<Path>) {
  const { user_id, shop_id } = selectors.getUserOrganization(getStore().getState()) ?? {};
  return [user_id, shop_id, keyOf(place)].join(' ');
}

/**
 * Notes on the device which sum is under way, or that none is: people may open the app anew while somebody is still
 * paying. What they have filled in isn't kept.
 */
export async function noteMoney(
  place?: Place<Path>,
  sent?: { readonly latest?: number; readonly sentAt: number },
) {
  if (!place?.isMoney) return;
  const note = JSON.stringify({ ...sent, owner: ownerOf(place) });
  const { SENT_MONEY } = StorageKeys;
  // Without a note, all that is lost is the memory of a restart.
  await (sent ? storage.setItem(SENT_MONEY, note) : storage.removeItem(SENT_MONEY)).catch(notify);
}

export async function recallMoney(place?: Place<Path>) {
  if (!place?.isMoney || findOpen(keyOf(place))) return;
  const note = await storage.getItem(StorageKeys.SENT_MONEY).catch(notify);
  const { owner, latest, sentAt } = JSON.parse(note || '{}');
  const isRecent = Math.abs(Date.now() - sentAt) < PAID_WITHIN_MS;
  if (isRecent && owner === ownerOf(place))
    getTries().set(keyOf(place), [{ sentAt, latest, place: { ...place, isSent: undefined } }]);
}
