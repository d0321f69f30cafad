/*
 * Lets the user pick photos, shrinks them and lists one line of facts for each, followed by the
 * number picked.
 */
import { useState } from 'react';
import { getPhotos, type PickedPhoto, shrinkPhoto } from '@/services/files/photos';
import { AppButton } from '@/ui/buttons/Button';
import { Text } from '@/ui/Text';

/**
 * The size is told in words: 1,999,999 is small, 2,000,000 is large.
 */
const tell = ({ filename, mime, size, width, height }: PickedPhoto) =>
  `${filename}, ${mime}, ${width} × ${height}, ${size < 2_000_000 ? 'small' : 'large'}`;

/** Opens the system's picker and shows what forms would send of it. */
export function LivePhotos() {
  const [told, setTold] = useState<readonly string[]>([]);
  async function pick(source: 'gallery' | 'camera', maxFiles?: number) {
    const photos: PickedPhoto[] = [];
    setTold(['Picking']);
    // Photos arrive one by one through the callback, so the array is read after this wait.
    await getPhotos(source, photo => photos.push(photo), { maxFiles });
    // A photo that cannot be shrunk becomes its error text, so one failure does not lose the other
    // lines.
    const sent = await Promise.all(photos.map(photo => shrinkPhoto(photo, 0.7).then(tell, String)));
    setTold([...sent, `Picked ${sent.length}`]);
  }
  return (
    <>
      <AppButton label="getPhotos" bordered onPress={() => pick('gallery')} />
      <AppButton label="getPhotos, one" bordered onPress={() => pick('gallery', 1)} />
      <AppButton label="getPhotos, camera" bordered onPress={() => pick('camera')} />
      {told.map(line => (
        <Text key={line}>{line}</Text>
      ))}
    </>
  );
}
