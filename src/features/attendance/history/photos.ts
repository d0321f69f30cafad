import type { Attachment } from '@/services/files/attachment';
import { gotoPreview } from '@/services/files/gotoPreview';

/** Opens photos of the service large, at the first one. Their addresses don't say that they are pictures. */
export function openPhotos(urls: readonly string[], filename: string) {
  const photos = urls.map((url): Attachment => ({ path: url, url, filename, mime: 'image/jpeg' }));
  if (photos[0]) gotoPreview(photos, photos[0]);
}
