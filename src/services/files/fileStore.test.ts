import { Form } from '@/platform/files/form';
import { addFiles } from './fileParts';
import { createFileStore } from './fileStore';

let mockDocument: object | undefined;
let mockPhotos: readonly object[] = [];
jest.mock('@/platform/files/documentPicker', () => ({ pickDocument: async () => mockDocument }));
jest.mock('@/platform/photos/photoPicker', () => ({ pickPhotos: async () => mockPhotos }));
jest.mock('@/platform/photos/shrinkPicture', () => ({
  shrinkPicture: async ({ path: uri }: { readonly path: string }) => {
    if (uri.includes('broken')) throw new Error('no picture');
    await new Promise(resolve => setTimeout(resolve, 20));
    return { uri: `${uri}.jpg`, width: 750, height: 1000 };
  },
}));
jest.mock('@/platform/files/fileSize', () => ({
  getFileSize: async (uri: string) => {
    if (uri.includes('gone')) throw new Error('no file');
    return 90_000;
  },
}));
const mockNotice = jest.fn();
jest.mock('../notices', () => ({ showBriefMessage: (text: string) => mockNotice(text) }));

const photo = (name: string, size: number) => ({
  path: `file:///${name}`,
  filename: name,
  mime: 'image/heic',
  size,
  width: 3,
  height: 4,
});
const named = (name: string) => ({ path: `file:///${name}`, filename: name });
const namesOf = (files: readonly { readonly filename?: string }[]) => files.map(({ filename }) => filename);

test('sending waits for large photos, which keep their place, and stops if one of them fails', async () => {
  const store = createFileStore();
  mockPhotos = [photo('1.HEIC', 3_000_000), photo('broken.HEIC', 3_000_000), photo('2.HEIC', 1)];
  await store.pick('gallery');
  await expect(store.ready()).rejects.toThrow(/broken\.HEIC/);
  mockDocument = { path: 'file:///copy', filename: 'Báo giá.XLSX', mime: '', size: 5 };
  await store.pick('document');
  const files = await store.ready();
  expect(namesOf(files)).toEqual(['1.JPG', '2.HEIC', 'Báo giá.XLSX']);
  expect(files.at(-1)?.mime).toContain('spreadsheetml');
  expect(store.get().waiting).toBe(0);
  expect(mockNotice).toHaveBeenCalledTimes(1);
});

test('a stored file that was taken out is remembered, a new one is not', async () => {
  const stored = { ...named('old.pdf'), id: 7 };
  const store = createFileStore([stored]);
  mockDocument = named('new.pdf');
  await store.pick('document');
  for (const file of store.get().files) store.remove(file);
  expect(store.get()).toMatchObject({ files: [], removed: [stored] });
});

test('each file is a part that the lists name, and a stored one is its id', async () => {
  const files = [{ ...named('old.pdf'), id: 7 }, named('ảnh.png')];
  const form = await addFiles(new Form([['reason', 'x']]), files, {
    list: ['costs[1][images][]', 'images_name[]'],
    first: 2,
  });
  expect(form.parts).toEqual([
    ['reason', 'x'],
    ['image_2', 7],
    ['costs[1][images][]', 'image_2'],
    ['images_name[]', 'image_2'],
    ['image_3', { uri: 'file:///%E1%BA%A3nh.png', name: 'ảnh.png', type: 'image/png' }],
    ['costs[1][images][]', 'image_3'],
    ['images_name[]', 'image_3'],
  ]);
});

test('a file that can’t be read is named and stops the sending', async () => {
  const sending = addFiles(new Form(), [named('ok.png'), named('gone.pdf')], { list: 'files[]' });
  await expect(sending).rejects.toThrow(/gone\.pdf/);
});
