import { manipulateAsync } from 'expo-image-manipulator';

/** Makes a JPEG copy with this height and the same proportions. */
export const shrinkPicture = (uri: string, height: number, quality: number) =>
  manipulateAsync(uri, [{ resize: { height } }], { compress: quality });

/** Makes a square JPEG copy of the middle. A picture smaller than `side` isn't enlarged. */
export function cropPicture(
  uri: string,
  { width, height }: Record<'width' | 'height', number>,
  side: number,
) {
  const size = Math.min(width, height);
  const crop = { originX: (width - size) / 2, originY: (height - size) / 2, width: size, height: size };
  const resize = size > side ? [{ resize: { width: side, height: side } }] : [];
  return manipulateAsync(uri, [{ crop }, ...resize], { compress: 0.8 });
}
