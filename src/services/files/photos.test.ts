import { getPhotos, shrinkPhoto } from './photos';

const mockPick = jest.fn();
jest.mock('expo-image-picker', () => ({
  UIImagePickerPreferredAssetRepresentationMode: {},
  launchImageLibraryAsync: () => mockPick(),
  requestCameraPermissionsAsync: async () => ({ granted: false }),
}));
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg', PNG: 'png' },
  manipulateAsync: async (uri: string) => ({ uri: `${uri}.small`, width: 750, height: 1000 }),
}));
jest.mock('@/platform/files/fileSize', () => ({ getFileSize: async () => 90_000 }));
const mockNotice = jest.fn();
jest.mock('../notices', () => ({ showBriefMessage: (text: string) => mockNotice(text) }));

const asset = (name: string) => ({
  uri: `file:///${name}`,
  mimeType: 'image/heic',
  fileSize: 3,
  width: 3,
  height: 4,
});

test('all picked photos are passed on in order, and people read what is left out or has failed', async () => {
  const taken: string[] = [];
  const pick = (maxFiles?: number) =>
    getPhotos('gallery', ({ filename }) => taken.push(filename), { maxFiles });
  mockPick.mockResolvedValue({ assets: ['a.jpg', 'b.jpg', 'c.jpg'].map(asset) });
  await pick();
  mockPick.mockResolvedValue({ canceled: true, assets: null });
  await pick();
  expect(taken).toEqual(['a.jpg', 'b.jpg', 'c.jpg']);
  expect(mockNotice).not.toHaveBeenCalled();
  mockPick.mockResolvedValue({ assets: ['d.jpg', 'e.jpg', 'f.jpg'].map(asset) });
  await pick(1);
  expect(taken.slice(3)).toEqual(['d.jpg']);
  expect(mockNotice).toHaveBeenLastCalledWith('Only the first photo was added.');
  mockPick.mockRejectedValue(new Error('no gallery'));
  await pick();
  expect(mockNotice).toHaveBeenCalledWith(expect.stringContaining('no gallery'));
  await getPhotos('camera', jest.fn());
  expect(mockNotice).toHaveBeenLastCalledWith(expect.stringMatching(/^Please allow camera access/));
});

test.each([
  [1_999_999, { filename: 'IMG_1.HEIC', path: 'file:///1', size: 1_999_999 }],
  [2_000_000, { filename: 'IMG_1.JPG', path: 'file:///1.small', size: 90_000, mime: 'image/jpeg' }],
])('a photo of %i bytes', async (size, sent) => {
  const photo = {
    path: 'file:///1',
    filename: 'IMG_1.HEIC',
    mime: 'image/heic',
    size,
    width: 3000,
    height: 4000,
  };
  expect(await shrinkPhoto(photo, 0.7)).toMatchObject(sent);
});
