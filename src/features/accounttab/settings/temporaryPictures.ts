import { folders } from '@/platform/files/folders';

/** Where the camera, the photo picker and whatever changes or saves pictures leave theirs; "" is the cache itself. */
const places = ['', 'Camera', 'ImagePicker', 'ImageManipulator', 'pictures'];

const isPicture = (name: string) => /\.(jpe?g|png|heic|webp)$/i.test(name);

/** Pictures of stored clock events lie elsewhere, and stay. Rejects if one can't be deleted. */
export async function deleteTemporaryPictures() {
  const entries = await Promise.all(places.map(place => folders.list(folders.cache + place)));
  const pictures = entries.flat().filter(({ name, isFolder }) => !isFolder && isPicture(name));
  await Promise.all(pictures.map(({ path }) => folders.delete(path)));
}
