import { useEffect, useRef, useState } from 'react';
import type { ViewInstance } from 'react-native';
import { Messages } from '@/messages/camera';
import { Messages as Common } from '@/messages/common';
import type { CameraHandle } from '@/platform/camera/types';
import { takeSnapshot } from '@/platform/photos/snapshot';
import type { Snapshot } from '@/platform/photos/snapshot.types';
import { discardIdentityPhoto, noteIdentityPhoto } from '@/services/files/identityPhotos';
import { showFailure } from '@/services/notices/serviceAlerts';
import { notify } from '@/services/reporting/crashReporter';
import { useIntl } from '../intl';

interface Picture {
  readonly uri: string;
  readonly takenAt: Date;
}

/** Everything between pressing the shutter and accepting the photo. */
export function usePhoto(onAccept: (photo: Snapshot, takenAt: Date) => void) {
  const { formatMessage } = useIntl();
  const camera = useRef<CameraHandle>(null);
  const stage = useRef<ViewInstance>(null);
  const isRunning = useRef(false);
  const [isWorking, setWorking] = useState(false);
  const [isReady, setReady] = useState(false);
  const [picture, setPicture] = useState<Picture>();

  // The accepted photo, with its stamp, is another file.
  useEffect(() => {
    if (picture) return () => void discardIdentityPhoto(picture.uri);
  }, [picture]);

  function show(next?: Picture) {
    setReady(false);
    setPicture(next);
  }

  function tellFailure(error: unknown) {
    notify(error);
    const details = error instanceof Error ? error.message : String(error);
    void showFailure({
      title: formatMessage(Messages.photo_not_kept),
      content: `${formatMessage(Messages.photo_not_kept_description)}\n${formatMessage(Common.error_info)} ${details}`,
    });
  }

  /** Runs one step at a time, however often the button is tapped. */
  async function run(step: () => Promise<void>) {
    if (isRunning.current) return;
    isRunning.current = true;
    setWorking(true);
    await step().catch(tellFailure);
    isRunning.current = false;
    setWorking(false);
  }

  return {
    camera,
    stage,
    picture,
    /** A step is running, or the picture isn't drawn yet. */
    busy: isWorking || !isReady,
    setReady,
    take: () =>
      run(async () => {
        const uri = await camera.current?.takePicture();
        if (!uri) return;
        noteIdentityPhoto(uri).catch(notify);
        show({ uri, takenAt: new Date() });
      }),
    retake: () => show(),
    accept: () =>
      run(async () => {
        if (!picture) return;
        const photo = await takeSnapshot(stage);
        noteIdentityPhoto(photo.uri).catch(notify);
        onAccept(photo, picture.takenAt);
      }),
  };
}
