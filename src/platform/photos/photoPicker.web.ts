import type { PickedPhoto } from './photoPicker.types';

async function toPhoto(file: File): Promise<PickedPhoto> {
  const path = URL.createObjectURL(file);
  const picture = new Image();
  await new Promise(resolve => {
    picture.onload = resolve;
    picture.onerror = resolve;
    picture.src = path;
  });
  const { naturalWidth: width, naturalHeight: height } = picture;
  return { path, filename: file.name, mime: file.type, size: file.size, width, height };
}

async function choose(options: Partial<HTMLInputElement>) {
  const input = document.createElement('input');
  Object.assign(input, { type: 'file', accept: 'image/*', hidden: true, ...options });
  // Some browsers drop an input that isn't on the page.
  document.body.append(input);
  try {
    await new Promise(resolve => {
      input.onchange = resolve;
      input.oncancel = resolve;
      // If the tap was too long ago, this throws, whereas `click` would silently do nothing.
      input.showPicker();
    });
    return await Promise.all(Array.from(input.files ?? [], toPhoto));
  } finally {
    input.remove();
  }
}

/** Browsers have no limit of their own. */
export const pickPhotos = async (limit: number): Promise<readonly PickedPhoto[]> =>
  (await choose({ multiple: limit > 1 })).slice(0, limit);

/** Opens the camera on phones, and the same picker on other devices. */
export const takePhoto = (): Promise<readonly PickedPhoto[]> => choose({ capture: 'environment' });
