import { File, Paths } from 'expo-file-system';
import { buildFile } from '.';
import { getFileKind, getKeptName } from './attachment';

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

test('documents of the same name from different people are kept apart, also without an id', () => {
  const filename = 'Giấy khám sức khỏe năm 2026.pdf';
  const names = ['5001', '5002'].map(folder => {
    const url = `https://static.hoxly.example/requests/${folder}/${encodeURIComponent(filename)}`;
    return getKeptName({ filename, path: url, url });
  });
  expect(new Set(names).size).toBe(2);
  expect(names.join()).not.toMatch(/[/%]/);
});

test('a photo behind a signed address is a picture', () => {
  const url = 'https://static.hoxly.example/7?signature=a1.b2';
  expect(getFileKind({ path: url, url, extension: 'JPG' })).toBe('picture');
});
