import { type Action, manipulateAsync, SaveFormat } from 'expo-image-manipulator';

interface Picture {
  readonly path: string;
  readonly mime?: string;
}

/** Makes a JPEG, but for logos and signatures: without a ground, they would turn black. */
async function copy({ path, mime }: Picture, actions: Action[], compress: number) {
  const isPng = mime === 'image/png';
  const format = isPng ? SaveFormat.PNG : SaveFormat.JPEG;
  return {
    ...(await manipulateAsync(path, actions, { compress, format })),
    mime: isPng ? mime : 'image/jpeg',
  };
}

/** Makes a copy with this height and the same proportions. */
export const shrinkPicture = (picture: Picture, height: number, quality: number) =>
  copy(picture, [{ resize: { height } }], quality);

/** Makes a square copy of the middle. A picture smaller than `side` isn't enlarged. */
export function cropPicture(picture: Picture & Record<'width' | 'height', number>, side: number) {
  const { width, height } = picture;
  const size = Math.min(width, height);
  const crop = { originX: (width - size) / 2, originY: (height - size) / 2, width: size, height: size };
  const resize = size > side ? [{ resize: { width: side, height: side } }] : [];
  return copy(picture, [{ crop }, ...resize], 0.8);
}
