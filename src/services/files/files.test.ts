import { File, Paths } from 'expo-file-system';
import { buildFile } from '.';
import { getKeptName } from './attachment';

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

test('an invoice is never taken for another one of the same name', () => {
  const filename = 'Hóa đơn tiền điện tháng 12.pdf';
  const keptFrom = (folder: string) =>
    getKeptName({ filename, path: `https://static/${folder}/${encodeURIComponent(filename)}` });
  expect(keptFrom('9001')).not.toBe(keptFrom('9002'));
  expect(keptFrom('9001')).toBe(keptFrom('9001'));
});
