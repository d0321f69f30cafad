/*
 * Tries the camera and the code scanner, and keeps what comes back in two states: the latest photo
 * and the latest message. Neither clears the other, so an earlier photo stays in view below a new
 * message.
 */
import { useState } from 'react';
import { Image } from 'react-native';
import { openCamera, type Photo } from '@/services/device/camera';
import { gotoRoute } from '@/services/navigation';
import { AppButton } from '@/ui/buttons/Button';
import { Text } from '@/ui/Text';

/** Opens the camera screens and shows their results. */
export function LiveCamera() {
  const [photo, setPhoto] = useState<Photo>();
  const [told, setTold] = useState('');
  // One flag sets both options: the front camera is tried offline, the other one online. A
  // rejected promise ends as a message.
  const take = (useFrontCamera: boolean) =>
    openCamera({ useFrontCamera, isOffline: useFrontCamera }).then(setPhoto, error => setTold(error.message));
  // A scanned code and a closed scanner both report to the same text.
  const scan = () =>
    gotoRoute('SCAN_QRCODE', { onSuccess: setTold, onClose: () => setTold('Closed without a code') });
  return (
    <>
      <AppButton label="openCamera" bordered onPress={() => take(false)} />
      <AppButton label="openCamera, front, offline" bordered onPress={() => take(true)} />
      <AppButton label="SCAN_QRCODE" bordered onPress={scan} />
      {told ? <Text>{told}</Text> : null}
      {photo && (
        <Image
          aria-label={photo.name}
          source={{ uri: photo.uri }}
          resizeMode="contain"
          style={{ height: 480 }}
        />
      )}
    </>
  );
}
