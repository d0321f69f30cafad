import { records } from '@/platform/storage/records';
import { attempt } from '../attempt';

/** The events that the service has, and whether they could be deleted: on a full device, not even that works. */
const accepted = new Map<string, boolean>();

export const isAccepted = (id: string) => accepted.has(id);

/** Deletes an event that the service has. If that fails, the event is at least neither shown nor sent again. */
export async function discard(id: string) {
  accepted.set(id, false);
  await attempt(async () => {
    await records.deleteForever(id);
    accepted.set(id, true);
  });
}

/** Deletes what could not be deleted before. */
export const discardAccepted = () =>
  Promise.all([...accepted].map(([id, isDeleted]) => isDeleted || discard(id)));
