import { Image } from 'react-native';
import { shrinkPicture } from '@/platform/photos/shrinkPicture';
import { buildFile } from '@/services/files';
import { discardIdentityPhoto, noteIdentityPhoto } from '@/services/files/identityPhotos';

const LARGE = 1_000_000;
const HEIGHT = 1000;

const countPixels = (uri: string) =>
  new Promise<number>((resolve, reject) => {
    Image.getSize(uri, (width, height) => resolve(width * height), reject);
  });

/** Makes a photo small enough to be sent. Null if it can't be read. */
export async function prepare(name: string, taken: string) {
  await noteIdentityPhoto(taken);
  if ((await countPixels(taken)) <= LARGE) return buildFile(`${name}.jpeg`, taken, 'image/jpeg');
  const { uri } = await shrinkPicture({ path: taken }, HEIGHT, 0.7);
  await noteIdentityPhoto(uri);
  await discardIdentityPhoto(taken);
  return buildFile(`${name}.jpeg`, uri, 'image/jpeg');
}
