import {
  type ImagePickerAsset,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker';
import { getFileSize } from '../files/fileSize';
import { whileAsking } from '../permissions/whileAsking';
import type { PickedPhoto } from './photoPicker.types';

const toPhoto = async (picked: ImagePickerAsset): Promise<PickedPhoto> => ({
  path: picked.uri,
  filename: picked.fileName ?? picked.uri.slice(picked.uri.lastIndexOf('/') + 1),
  mime: picked.mimeType ?? 'image/jpeg',
  size: picked.fileSize ?? (await getFileSize(picked.uri)),
  width: picked.width,
  height: picked.height,
});

const toPhotos = ({ assets }: ImagePickerResult) => Promise.all((assets ?? []).map(toPhoto));

/** Lets the user pick photos, and returns them in the order of the taps. Older phones ignore the limit. */
export async function pickPhotos(limit: number): Promise<readonly PickedPhoto[]> {
  const picked = await launchImageLibraryAsync({
    allowsMultipleSelection: limit > 1,
    selectionLimit: limit,
    orderedSelection: true,
    // Most viewers can't show the format in which iPhones store photos.
    preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
  });
  return toPhotos(picked);
}

/** Opens the system's own camera app. */
export async function takePhoto(): Promise<readonly PickedPhoto[]> {
  const { granted } = await whileAsking(requestCameraPermissionsAsync());
  if (!granted) throw new Error('No permission to use the camera');
  return toPhotos(await launchCameraAsync());
}
