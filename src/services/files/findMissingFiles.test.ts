import { readAllPages } from '../rest/readAllPages';
import { findMissingFiles } from './findMissingFiles';

jest.mock('../rest/readAllPages');

test('a photo still has to be sent if only another one of the same name has arrived', async () => {
  const stored = [1, 2].map(id => ({ id, name: 'image.jpg', url: `https://static/${id}` }));
  jest.mocked(readAllPages).mockResolvedValue(stored);
  const sent = ['blob:1', 'blob:2'].map(path => ({ filename: 'image.jpg', path }));
  expect(await findMissingFiles(sent, 7, [{ id: 1 }])).toEqual([sent[1]]);
  expect(await findMissingFiles(sent, 7, [])).toEqual([]);
});

test('a file that has arrived is not sent again because a phone has encoded its name', async () => {
  const filename = 'Hóa đơn 50%.pdf';
  const stored = { id: 1, filename: encodeURIComponent(filename), url: 'https://static/1' };
  jest.mocked(readAllPages).mockResolvedValue([stored]);
  expect(await findMissingFiles([{ filename, path: 'file:///1.pdf' }], 7, [])).toEqual([]);
});
