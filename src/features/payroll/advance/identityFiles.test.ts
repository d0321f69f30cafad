import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Image } from 'react-native';
import { storage } from '@/platform/storage';
import {
  discardIdentityPhoto,
  discardIdentityPhotos,
  noteIdentityPhoto,
} from '@/services/files/identityPhotos';
import { StorageKeys } from '@/services/storageKeys';
import { prepare } from './identityFiles';
import { useIdentityPhotos } from './useIdentityPhotos';

const mockFiles = new Set<string>();
jest.mock('@/platform/files/folders', () => ({
  folders: { delete: async (uri: string) => void mockFiles.delete(uri) },
}));
jest.mock('@/platform/files/fileSize', () => ({ getFileSize: async () => 90_000 }));
jest.mock('@/platform/photos/shrinkPicture', () => ({
  async shrinkPicture({ path: uri }: { readonly path: string }) {
    mockFiles.add(`${uri}.small`);
    return { uri: `${uri}.small` };
  },
}));

async function take(uri: string, width: number, height: number) {
  mockFiles.add(uri);
  jest
    .spyOn(Image, 'getSize')
    .mockImplementation(((_: string, done: (w: number, h: number) => void) =>
      done(width, height)) as typeof Image.getSize);
  return (await prepare('avatar_file', uri))?.uri;
}

test('only what will be sent stays on the device, and nothing once the form has closed or the app was ended', async () => {
  expect(await take('file:///large', 4000, 3000)).toBe('file:///large.small');
  expect(await take('file:///small', 800, 600)).toBe('file:///small');
  expect([...mockFiles]).toEqual(['file:///large.small', 'file:///small']);
  await discardIdentityPhoto('file:///small');
  expect([...mockFiles]).toEqual(['file:///large.small']);
  // All that the next start knows is what was stored.
  expect(await storage.getItem(StorageKeys.IDENTITY_PHOTOS)).toBe('["file:///large.small"]');
  await discardIdentityPhotos();
  expect([...mockFiles]).toEqual([]);
});

test('a form that closes takes its own photos along, and not one that waits to be sent with a clock', async () => {
  for (const uri of ['file:///clock', 'file:///card']) mockFiles.add(uri);
  await noteIdentityPhoto('file:///clock');
  const { result, unmount } = renderHook(() => useIdentityPhotos());
  await act(() => result.current.add('front', 'file:///card'));
  unmount();
  await waitFor(() => expect([...mockFiles]).toEqual(['file:///clock']));
});
