import { manipulateAsync } from 'expo-image-manipulator';

/** A JPEG copy of that height, in its own proportions. */
export const shrinkPicture = (uri: string, height: number, quality: number) =>
  manipulateAsync(uri, [{ resize: { height } }], { compress: quality });
