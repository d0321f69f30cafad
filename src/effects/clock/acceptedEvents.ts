import { storage } from '@/platform/storage';
import { records } from '@/platform/storage/records';
import { attempt } from '../attempt';

/** The events that the service has, and whether they could be deleted. Also in memory, for when a device is full. */
const accepted = new Map<string, boolean>();

/** Not a mark in the table, because whatever prevents the deletion would prevent that as well. */
const markOf = (id: string) => `ACCEPTED_CLOCK_${id}`;

export const isAccepted = (id: string) => accepted.has(id);

/** Recalls what an earlier run of the app has learned. */
export async function recallAccepted(id: string) {
  if (!isAccepted(id) && (await attempt(() => storage.getItem(markOf(id))))) accepted.set(id, false);
}

/** Deletes an event that the service has. If that fails, the event is at least neither shown nor sent again. */
export async function discard(id: string) {
  accepted.set(id, false);
  await attempt(() => storage.setItem(markOf(id), '1'));
  await attempt(async () => {
    await records.deleteForever(id);
    accepted.set(id, true);
    await storage.removeItem(markOf(id));
  });
}

/** Deletes what could not be deleted before. */
export const discardAccepted = () =>
  Promise.all([...accepted].map(([id, isDeleted]) => isDeleted || discard(id)));
