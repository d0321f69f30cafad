/*
 * Leads from the live picture to an accepted photo. `usePhoto` holds the refs, the picture and the
 * busy state, and the presence of a picture switches the image, the bar, the flash button and the
 * alarm. Retaking goes back to the live camera. What lies inside the `stage` ref becomes part of
 * the photo, so the loading overlay and the flash button are placed outside it.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { IconFlash, IconFlashAuto, IconFlashOff } from '@/icons/camera';
import { Messages } from '@/messages/camera';
import { CameraView, hasFlash } from '@/platform/camera/CameraView';
import type { Facing, Flash } from '@/platform/camera/types';
import type { Snapshot } from '@/platform/photos/snapshot.types';
import { startAlarm } from '@/services/dates/startAlarm';
import type { CameraOptions } from '@/services/device/camera';
import { useIntl } from '../intl';
import { LoadingOverlay } from '../states/LoadingOverlay';
import { LiveBar, ReviewBar } from './CameraBar';
import { CameraButton } from './CameraButton';
import { Stamp } from './Stamp';
import { usePhoto } from './usePhoto';
import { useZoom } from './useZoom';

/**
 * The icon and label tell the current mode, and `next` is the mode after a press: auto, on, off,
 * then auto again.
 */
const flashes = {
  auto: { Icon: IconFlashAuto, label: Messages.flash_auto, next: 'on' },
  on: { Icon: IconFlash, label: Messages.flash_on, next: 'off' },
  off: { Icon: IconFlashOff, label: Messages.flash_off, next: 'auto' },
} as const;

interface Props extends CameraOptions {
  readonly onFail: (error: unknown) => void;
  readonly onAccept: (photo: Snapshot, takenAt: Date) => void;
  readonly onCancel: () => void;
}

/** Shows the live picture, then the one taken. The photo is a snapshot of this stage, stamp included. */
export function Studio({ useFrontCamera, isOffline, longestMs, onFail, onAccept, onCancel }: Props) {
  const { formatMessage } = useIntl();
  const [facing, setFacing] = useState<Facing>(useFrontCamera ? 'front' : 'back');
  const [flash, setFlash] = useState<Flash>('auto');
  const { zoom, pinch, reset } = useZoom();
  // `setReady` is called by the live camera when it is ready, and again by the image once it has
  // loaded.
  const { camera, stage, picture, busy, setReady, take, retake, accept } = usePhoto(onAccept);
  const { Icon, label, next } = flashes[flash];
  // Calls the latest `onCancel` without making it a dependency of the effect. `Camera` passes a
  // new function on each render, which would otherwise restart the alarm.
  const cancel = useEffectEvent(onCancel);
  // Cancels if no picture is taken within `longestMs`. Taking one ends the alarm, and a retake
  // starts it anew with the full time. Without a limit there is no alarm.
  useEffect(
    () => (longestMs && !picture ? startAlarm(longestMs, () => cancel()) : undefined),
    [longestMs, picture],
  );

  function switchCamera() {
    // The other camera has yet to open; its `onReady` sets this again.
    setReady(false);
    setFacing(facing === 'front' ? 'back' : 'front');
    reset();
  }

  return (
    <>
      <View style={styles.stage} {...pinch}>
        <View ref={stage} collapsable={false} style={StyleSheet.absoluteFill}>
          {picture ? (
            <Image
              source={{ uri: picture.uri }}
              onLoad={() => setReady(true)}
              style={[StyleSheet.absoluteFill, facing === 'front' && styles.mirrored]}
            />
          ) : (
            <CameraView
              ref={camera}
              facing={facing}
              flash={flash}
              zoom={zoom}
              onReady={() => setReady(true)}
              onFail={onFail}
            />
          )}
          <Stamp takenAt={picture?.takenAt} isOffline={isOffline} />
        </View>
        {busy && <LoadingOverlay style={StyleSheet.absoluteFill} />}
        {hasFlash && !picture && (
          <CameraButton label={formatMessage(label)} onPress={() => setFlash(next)} style={styles.flash}>
            <Icon />
          </CameraButton>
        )}
      </View>
      {picture ? (
        <ReviewBar busy={busy} onRetake={retake} onAccept={accept} />
      ) : (
        <LiveBar busy={busy} onTake={take} onSwitch={switchCamera} onCancel={onCancel} />
      )}
    </>
  );
}

/**
 * `mirrored` flips the image of the front camera. As the image lies within the stage, the final
 * photo is flipped too, while the stamp remains readable.
 */
const styles = StyleSheet.create({
  stage: { flex: 1, overflow: 'hidden' },
  mirrored: { transform: [{ scaleX: -1 }] },
  flash: { position: 'absolute', top: 12, right: 8 },
});
