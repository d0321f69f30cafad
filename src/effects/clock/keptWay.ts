import { storage } from '@/platform/storage';
import { createTurns } from '@/services/inTurn';
import { StorageKeys } from '@/services/storageKeys';
import type { Way } from './way';

/** The script may end between two positions, so the way lies in the storage. Change it in turn only. */
export const inTurn = createTurns();

export async function readWay(): Promise<Way | undefined> {
  const text = await storage.getItem(StorageKeys.TRACKED_WAY);
  return text ? JSON.parse(text) : undefined;
}

export const keepWay = (way: Way) => storage.setItem(StorageKeys.TRACKED_WAY, JSON.stringify(way));
export const removeWay = () => storage.removeItem(StorageKeys.TRACKED_WAY);
