import { File, Paths } from 'expo-file-system';
import { buildFile } from '.';

const photo = new File(Paths.cache, 'ca làm 1.jpg');
const bare = decodeURIComponent(photo.uri.replace('file://', ''));

beforeAll(() => photo.create());

test.each([
  ['an encoded address', encodeURI(`file://${bare}`)],
  ['an address that nobody encoded', `file://${bare}`],
  ['a bare path', bare],
])('%s leads to the file', async (_, path) => {
  expect(await buildFile('photo.jpg', path, 'image/jpeg')).toEqual({
    uri: encodeURI(`file://${bare}`),
    name: 'photo.jpg',
    type: 'image/jpeg',
  });
});

test.each([
  ['a file that is gone', `${bare}.old`],
  ['an address that can’t be read', 'file:///100%.jpg'],
])('%s becomes null', async (_, path) => {
  expect(await buildFile('photo.jpg', path, 'image/jpeg')).toBeNull();
});
