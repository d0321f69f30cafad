/*
 * Checks with mocked downloads that a broken one leaves nothing under the document's name.
 */
import { File } from 'expo-file-system';
import { keptFiles } from './keptFiles';

test('a document counts as kept only once all of it has arrived', async () => {
  const download = jest.spyOn(File, 'downloadFileAsync');
  const write = (text: string) => async (_: string, target: unknown) => {
    const file = target as File;
    file.write(text);
    return file;
  };
  // Writes a piece before it fails, so that there is a partial file which could be mistaken for
  // the document.
  download.mockImplementationOnce(async (url, target) => {
    await write('ha')(url, target);
    throw new Error('connection lost');
  });
  await expect(keptFiles.fetch('7_a.pdf', 'https://files/7', () => {})).rejects.toThrow('lost');
  expect(await keptFiles.has('7_a.pdf')).toBe(false);

  // The second try uses the same name and ends normally, so now the document must be there.
  download.mockImplementationOnce(write('half'));
  await keptFiles.fetch('7_a.pdf', 'https://files/7', () => {});
  expect(await keptFiles.has('7_a.pdf')).toBe(true);
});
