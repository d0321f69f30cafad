/*
 * Decides what stands in the camera's place: a loading overlay until the access is known, a notice
 * if the camera can't be used, or the children. Two things feed the decision: the access status
 * and a local flag, which the children raise through `onFail`.
 */
import { type ReactNode, useState } from 'react';
import { Platform } from 'react-native';
import { Messages } from '@/messages/camera';
import { Messages as Common } from '@/messages/common';
import { warn } from '@/services/reporting/warn';
import { useIntl } from '../intl';
import { LoadingOverlay } from '../states/LoadingOverlay';
import { CameraNotice } from './CameraNotice';
import { useCameraAccess } from './useCameraAccess';

interface Props {
  readonly onCancel: () => void;
  /** Rendered once the camera may be used. Has to call `onFail` if it can't be opened after all. */
  readonly children: (onFail: (error: unknown) => void) => ReactNode;
}

export function CameraGate({ onCancel, children }: Props) {
  const { formatMessage } = useIntl();
  const { status, ask } = useCameraAccess();
  const [hasFailed, setFailed] = useState(false);
  if (!status) return <LoadingOverlay />;
  // Comes before the question of permission, because a camera can fail although access was
  // granted. Retrying clears the flag, and the children mount afresh, which makes a new attempt to
  // open it.
  if (hasFailed || status === 'unavailable')
    return (
      <CameraNotice
        title={formatMessage(Messages.camera_failed)}
        content={formatMessage(Messages.camera_failed_description)}
        label={formatMessage(Common.retry)}
        onPress={() => setFailed(false)}
        onCancel={onCancel}
      />
    );
  if (status !== 'granted')
    return (
      <CameraNotice
        title={formatMessage(Messages.un_access_camera_title)}
        content={formatMessage(
          Platform.OS === 'web'
            ? Messages.un_access_camera_browser_description
            : Messages.un_access_camera_description,
        )}
        label={formatMessage(Common.continue)}
        onPress={ask}
        onCancel={onCancel}
      />
    );
  // Raising the flag replaces the children with the notice, so their state is lost.
  return children(error => {
    warn('The camera did not open', error);
    setFailed(true);
  });
}
