/*
 * Wraps the studio in the permission gate and turns its outcome into one answer for the caller. An
 * accepted photo goes to `onCompleted`. Cancelling in the gate or the studio merely closes the
 * screen, and the callback given to `useLeaving` reports it as an error.
 */
import { StyleSheet, View } from 'react-native';
import { useLightStatusBar } from '@/platform/navigation/statusBar';
import type { Snapshot } from '@/platform/photos/snapshot.types';
import { back, type ScreenProps } from '@/services/navigation';
import { theme } from '@/theme';
import { useSafeArea } from '../safeArea';
import { CameraGate } from './CameraGate';
import { Studio } from './Studio';
import { useLeaving } from './useLeaving';

type Props = ScreenProps['CAMERA'] & { readonly componentId: string };

/** Takes one photo, stamped with the time and the user's name. */
export default function Camera({ componentId, onCompleted, onError, ...options }: Props) {
  const answered = useLeaving(() => onError(new Error('User has cancelled')));
  const { top, bottom } = useSafeArea();
  useLightStatusBar();
  const close = () => back(componentId);

  function accept({ uri, name }: Snapshot, takenAt: Date) {
    // Has to come before `close`, or leaving the screen would report a cancellation after the
    // photo was delivered.
    answered();
    onCompleted({ mime: 'image/jpeg', path: uri, uri, name, takenAt });
    close();
  }

  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}>
      <CameraGate onCancel={close}>
        {onFail => <Studio {...options} onFail={onFail} onAccept={accept} onCancel={close} />}
      </CameraGate>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: theme.black } });
