import { Directory, File, Paths } from 'expo-file-system';
import { folders } from '@/platform/files/folders';
import { deleteTemporaryPictures } from './temporaryPictures';

function write(folder: Directory, name: string) {
  folder.create({ intermediates: true, idempotent: true });
  const file = new File(folder, name);
  file.write('x');
  return file;
}

test('only the pictures that were left in the cache go, and a failure is no success', async () => {
  const cache = new Directory(Paths.cache);
  const left = [
    write(cache, 'ReactNative-snapshot.JPG'),
    write(new Directory(cache, 'Camera'), 'a.jpg'),
    write(new Directory(cache, 'ImagePicker'), 'b.jpeg'),
  ];
  const needed = [
    write(new Directory(Paths.document, 'offline_image'), 'clock.jpg'),
    write(cache, 'notes.txt'),
    write(new Directory(cache, 'documents'), '7_c.jpg'),
  ];
  jest.spyOn(folders, 'delete').mockRejectedValueOnce(new Error('In use'));
  await expect(deleteTemporaryPictures()).rejects.toThrow('In use');
  await deleteTemporaryPictures();
  expect(left.filter(({ exists }) => exists)).toEqual([]);
  expect(needed.filter(({ exists }) => !exists)).toEqual([]);
});
