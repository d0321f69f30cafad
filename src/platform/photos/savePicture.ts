import { Directory, File, Paths } from 'expo-file-system';
import { requestPermissionsAsync, saveToLibraryAsync } from 'expo-media-library/legacy';
import { toAddress } from '../files/toAddress';
import { whileAsking } from '../permissions/whileAsking';
import type { SavePicture } from './savePicture.types';

/** The library only takes files from the device whose names end like a picture's. */
async function fetchPicture(url: string) {
  const [extension = '.jpg'] = /\.(jpe?g|png|gif|webp|heic)(?=$|[?#])/i.exec(url) ?? [];
  const folder = new Directory(Paths.cache, 'pictures');
  folder.create({ idempotent: true, intermediates: true });
  return File.downloadFileAsync(toAddress(url), new File(folder, `${Date.now()}${extension}`));
}

export const savePicture: SavePicture = async uri => {
  const { granted } = await whileAsking(requestPermissionsAsync(true));
  if (!granted) throw new Error('No permission to save pictures');
  if (!uri.startsWith('http')) await saveToLibraryAsync(uri);
  else {
    const file = await fetchPicture(uri);
    await saveToLibraryAsync(file.uri).finally(() => file.delete());
  }
  return true;
};
