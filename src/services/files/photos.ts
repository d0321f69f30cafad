import { Messages } from '@/messages/camera';
import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { getFileSize } from '@/platform/files/fileSize';
import { pickPhotos, takePhoto } from '@/platform/photos/photoPicker';
import type { PickedPhoto } from '@/platform/photos/photoPicker.types';
import { cropPicture, shrinkPicture } from '@/platform/photos/shrinkPicture';
import { showBriefMessage } from '../notices';
import { notify } from '../reporting/crashReporter';

export type { PickedPhoto };

const needs = { gallery: Messages.required_permission_image, camera: Messages.required_permission_camera };

function tellFailure(source: keyof typeof needs, error: unknown) {
  notify(error);
  const { formatMessage } = getIntl();
  const details = error instanceof Error ? error.message : '';
  showBriefMessage(`${formatMessage(needs[source])} ${formatMessage(Common.error_info)} ${details}`);
  return [];
}

/** Calls `onPhoto` for each photo that the user picks, in order. Tells the user what fails or is left out. */
export async function getPhotos(
  source: keyof typeof needs,
  onPhoto: (photo: PickedPhoto) => void,
  { maxFiles = 20 }: { readonly maxFiles?: number } = {},
) {
  const picking = source === 'camera' ? takePhoto() : pickPhotos(maxFiles);
  const photos = await picking.catch(error => tellFailure(source, error));
  const readable = photos.filter(({ width }) => width > 0);
  const names = photos.filter(({ width }) => width === 0).map(({ filename }) => filename);
  const { formatMessage } = getIntl();
  const told = [
    names.length > 0 && formatMessage(Messages.unreadable_photo, { names: names.join(', ') }),
    readable.length > maxFiles && formatMessage(Messages.surplus_photos, { n: maxFiles }),
  ].filter(Boolean);
  if (told.length) showBriefMessage(told.join('\n'));
  for (const photo of readable.slice(0, maxFiles)) onPhoto(photo);
}

const LARGE = 2_000_000;
const HEIGHT = 1000;

type Copy = Awaited<ReturnType<typeof shrinkPicture>>;

async function replaceFile(photo: PickedPhoto, { uri, ...copy }: Copy): Promise<PickedPhoto> {
  const filename = photo.filename.replace(/HEIC/i, 'JPG');
  const { mime, width, height } = copy;
  return { path: uri, filename, mime, size: await getFileSize(uri), width, height };
}

/** Makes a smaller copy of a large photo, and gives it a fitting name. Rejects if it can't be read. */
export const shrinkPhoto = async (photo: PickedPhoto, quality: number) =>
  photo.size < LARGE ? photo : replaceFile(photo, await shrinkPicture(photo, HEIGHT, quality));

/** The middle of a photo as a square, for profiles. Rejects if it can't be read. */
export const cropPhoto = async (photo: PickedPhoto, side: number) =>
  replaceFile(photo, await cropPicture(photo, side));
