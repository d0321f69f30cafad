import { chooseFiles } from '../files/chooseFiles';
import type { PickedPhoto } from './photoPicker.types';

async function toPhoto(file: File): Promise<PickedPhoto> {
  const path = URL.createObjectURL(file);
  const picture = new Image();
  await new Promise(resolve => {
    picture.onload = resolve;
    picture.onerror = resolve;
    picture.src = path;
  });
  const { naturalWidth: width, naturalHeight: height } = picture;
  return { path, filename: file.name, mime: file.type, size: file.size, width, height };
}

const choose = async (options: Partial<HTMLInputElement>) =>
  Promise.all((await chooseFiles({ accept: 'image/*', ...options })).map(toPhoto));

/** Browsers let people choose any number. */
export const pickPhotos = (limit: number): Promise<readonly PickedPhoto[]> => choose({ multiple: limit > 1 });

/** Opens the camera on phones, and the same picker on other devices. */
export const takePhoto = (): Promise<readonly PickedPhoto[]> => choose({ capture: 'environment' });
