import { storage } from '@/platform/storage';
import { createQueue } from '@/services/queue';
import { StorageKeys } from '@/services/storageKeys';
import { getOwner, isOwn } from './journal';
import type { Track } from './track';

/** The track is stored, because the script may end between two positions. Only change it within `enqueue`. */
export const enqueue = createQueue();

/** Nobody sends the positions of somebody else, nor to another workplace. */
export async function readTrack(): Promise<Track | undefined> {
  const text = await storage.getItem(StorageKeys.TRACKED_WAY);
  const track = text ? JSON.parse(text) : undefined;
  return track && isOwn(track) ? track : undefined;
}

export const storeTrack = (track: Track) =>
  storage.setItem(StorageKeys.TRACKED_WAY, JSON.stringify({ ...getOwner(), ...track }));
export const removeTrack = () => storage.removeItem(StorageKeys.TRACKED_WAY);
