import { manipulateAsync } from 'expo-image-manipulator';

/** Makes a JPEG copy with this height and the same proportions. */
export const shrinkPicture = (uri: string, height: number, quality: number) =>
  manipulateAsync(uri, [{ resize: { height } }], { compress: quality });
