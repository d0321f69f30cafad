import { folders } from '@/platform/files/folders';
import { storage } from '@/platform/storage';
import { createQueue } from '../queue';
import { notify } from '../reporting/crashReporter';
import { StorageKeys } from '../storageKeys';

/**
 * Photos of faces and identity documents must not stay on the device. Their addresses are noted until they are deleted,
 * for the case that the system ends the app before. In browsers there are no files.
 */
const inTurn = createQueue();
const isFile = (uri: string) => !/^(data|blob):/.test(uri);

async function readNoted(): Promise<readonly string[]> {
  const noted = await storage.getItem(StorageKeys.IDENTITY_PHOTOS);
  return noted ? JSON.parse(noted) : [];
}
const write = (uris: readonly string[]) => storage.setItem(StorageKeys.IDENTITY_PHOTOS, JSON.stringify(uris));

export const noteIdentityPhoto = (uri: string) =>
  inTurn(async () => {
    if (isFile(uri)) await write([...(await readNoted()), uri]);
  });

async function deleteAll(uris: readonly string[]) {
  for (const uri of uris) await folders.delete(uri);
  if (uris.some(isFile)) await write((await readNoted()).filter(uri => !uris.includes(uri)));
}
export const discardIdentityPhoto = (uri: string) => inTurn(() => deleteAll([uri])).catch(notify);

/** At a logout, and at the start for what an app that was ended has left behind. */
export const discardIdentityPhotos = () => inTurn(async () => deleteAll(await readNoted())).catch(notify);
