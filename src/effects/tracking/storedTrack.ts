import { storage } from '@/platform/storage';
import { createQueue } from '@/services/queue';
import { StorageKeys } from '@/services/storageKeys';
import { getOwner } from '../clock/journal';
import type { Track } from './track';

/** Nobody sends the positions of somebody else, nor to another workplace. */
type Tracks = Readonly<Record<string, Track>>;

/** They are stored, because the script may end between two positions. Only change them within `enqueue`. */
export const enqueue = createQueue();

async function readAll(): Promise<Tracks> {
  try {
    return JSON.parse((await storage.getItem(StorageKeys.TRACKED_WAY)) ?? '{}');
  } catch {
    // What can't be read any more must keep nobody from leaving.
    return {};
  }
}

const storeAll = (tracks: Tracks) => storage.setItem(StorageKeys.TRACKED_WAY, JSON.stringify(tracks));

function findKey() {
  const { user_id, shop_id } = getOwner() ?? {};
  return `${user_id} ${shop_id}`;
}

export const readTrack = async (): Promise<Track> =>
  (await readAll())[findKey()] ?? { since: 0, waiting: [] };
export const storeTrack = async (track: Track) => storeAll({ ...(await readAll()), [findKey()]: track });

/** For when positions have gone. On a full phone, there is only space for the others once all are removed. */
export async function shortenTrack(track: Track) {
  const tracks = { ...(await readAll()), [findKey()]: track };
  await storeAll(tracks).catch(async () => {
    await storage.removeItem(StorageKeys.TRACKED_WAY);
    await storeAll(tracks);
  });
}

/** Who has left stays known: they may sign in again at home. */
export async function forgetPositions() {
  const left = Object.entries(await readAll()).filter(([, { leftAt }]) => leftAt);
  const tracks = left.map(([key, { clockIn, leftAt }]) => [key, { since: 0, waiting: [], clockIn, leftAt }]);
  await (left.length > 0
    ? storeAll(Object.fromEntries(tracks))
    : storage.removeItem(StorageKeys.TRACKED_WAY));
}
