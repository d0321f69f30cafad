import { inTurn } from '@/platform/app/inTurn';
import { records } from '@/platform/storage/records';
import type { NewClockRecord } from '@/platform/storage/records.types';
import { getStore } from '@/services/store';
import { selectors, type TimeSheetData } from '@/state';
import { attempt } from '../attempt';
import { findRefusal } from './refusedEvents';

export type Owner = Pick<TimeSheetData, 'user_id' | 'shop_id'>;

/** The user and the workplace for which events are stored now. Undefined until the membership is known. */
export function getOwner(): Owner | undefined {
  const { user_id, shop_id } = selectors.getUserOrganization(getStore().getState()) ?? {};
  return user_id ? { user_id: String(user_id), shop_id: String(shop_id) } : undefined;
}

/** Other users of the device must neither see nor send an event, nor its own user in another workplace. */
export function isOwn({ user_id, shop_id }: Owner) {
  const owner = getOwner();
  return user_id === owner?.user_id && shop_id === owner.shop_id;
}

/** While the work goes on, nobody else sends or changes this event, in any tab. */
export const holdEvent = <T>({ image }: Pick<NewClockRecord, 'image'>, work: () => Promise<T>) =>
  inTurn(`clock ${image.name}`, work);

/** The events that the service has. They may still be stored: on a full device, not even deleting works. */
const accepted = new Set<string>();

export const isAccepted = (id: string) => accepted.has(id);

/** Deletes an event that the service has. If that fails, the event is at least neither shown nor sent again. */
export async function discard(id: string) {
  accepted.add(id);
  await attempt(() => records.deleteForever(id));
}

/** The events of this user and workplace that are stored on the device, the newest first. */
export async function listOwnEvents(): Promise<readonly TimeSheetData[]> {
  const owner = getOwner();
  if (!owner) return [];
  // Only `writeOfflineClock` stores them, so they have this type.
  const events = (await records.listByUser(owner.user_id)) as readonly TimeSheetData[];
  for (const { id } of events) if (isAccepted(id)) void discard(id);
  return events
    .filter(event => isOwn(event) && !isAccepted(event.id))
    .map(event => ({ ...event, refusal: findRefusal(event) }))
    .reverse();
}

/** The events that the service has still to hear of. */
export const listWaiting = async () => (await listOwnEvents()).filter(({ refusal }) => !refusal);
