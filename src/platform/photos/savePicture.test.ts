import { File } from 'expo-file-system';
import { requestPermissionsAsync, saveToLibraryAsync } from 'expo-media-library/legacy';
import { isAsking } from '../permissions/whileAsking';
import { savePicture } from './savePicture';

jest.mock('expo-media-library/legacy', () => ({
  requestPermissionsAsync: jest.fn(async () => ({ granted: true })),
  saveToLibraryAsync: jest.fn(async () => {}),
}));

test('a picture is fetched and saved whatever its name is', async () => {
  const download = jest.spyOn(File, 'downloadFileAsync').mockImplementation(async (_, target) => {
    const file = target as File;
    file.write('a picture');
    return file;
  });
  expect(await savePicture('https://files/7/Ảnh%201 2.png?v=1')).toBe(true);
  expect(download.mock.calls[0]?.[0]).toBe('https://files/7/%E1%BA%A2nh%201%202.png?v=1');
  expect(saveToLibraryAsync).toHaveBeenCalledWith(expect.stringMatching(/\.png$/));
});

test('who answers the question of the system has not left the app, which would lock it', async () => {
  const answering = Promise.withResolvers<never>();
  jest.mocked(requestPermissionsAsync).mockReturnValueOnce(answering.promise);
  const saving = savePicture('file:///picture.jpg');
  expect(isAsking()).toBe(true);
  answering.reject(new Error('Not answered'));
  await expect(saving).rejects.toThrow('Not answered');
  expect(isAsking()).toBe(false);
});
