import { Image } from 'react-native';
import { folders } from '@/platform/files/folders';
import { shrinkPicture } from '@/platform/photos/shrinkPicture';
import { storage } from '@/platform/storage';
import { buildFile } from '@/services/files';
import { createQueue } from '@/services/queue';
import { notify } from '@/services/reporting/crashReporter';
import { StorageKeys } from '@/services/storageKeys';

/**
 * Photos of identity documents must not stay on the device. Their addresses are noted until they are deleted, for the
 * case that the system ends the app before. In browsers there are no files.
 */
const inTurn = createQueue();
const isFile = (uri: string) => !/^(data|blob):/.test(uri);

async function readNoted(): Promise<readonly string[]> {
  const noted = await storage.getItem(StorageKeys.IDENTITY_PHOTOS);
  return noted ? JSON.parse(noted) : [];
}
const write = (uris: readonly string[]) => storage.setItem(StorageKeys.IDENTITY_PHOTOS, JSON.stringify(uris));

const note = (uri: string) =>
  inTurn(async () => {
    if (isFile(uri)) await write([...(await readNoted()), uri]);
  });

async function deleteAll(uris: readonly string[]) {
  for (const uri of uris) await folders.delete(uri);
  await write((await readNoted()).filter(uri => !uris.includes(uri)));
}
export const discard = (uri: string) =>
  inTurn(async () => {
    if (isFile(uri)) await deleteAll([uri]);
  }).catch(notify);

/** Deletes what an app that was ended has left behind. */
export const discardAll = () => inTurn(async () => deleteAll(await readNoted())).catch(notify);

const LARGE = 1_000_000;
const HEIGHT = 1000;

const countPixels = (uri: string) =>
  new Promise<number>((resolve, reject) => {
    Image.getSize(uri, (width, height) => resolve(width * height), reject);
  });

/** Makes a photo small enough to be sent. Null if it can't be read. */
export async function prepare(name: string, taken: string) {
  await note(taken);
  if ((await countPixels(taken)) <= LARGE) return buildFile(`${name}.jpeg`, taken, 'image/jpeg');
  const { uri } = await shrinkPicture({ path: taken }, HEIGHT, 0.7);
  await note(uri);
  await discard(taken);
  return buildFile(`${name}.jpeg`, uri, 'image/jpeg');
}
