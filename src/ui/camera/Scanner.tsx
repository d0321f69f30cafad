/*
 * Shows the back camera behind the permission gate, with a frame and a hint on top. Codes go to
 * `onCode` as the camera reports them; telling new ones from repeated ones is left to the caller,
 * as `ScanCode` does. A camera that fails to open is reported to the gate, which then shows its
 * notice instead.
 */
import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/camera';
import { CameraView } from '@/platform/camera/CameraView';
import { theme } from '@/theme';
import { useIntl } from '../intl';
import { Text } from '../Text';
import { CameraGate } from './CameraGate';

interface Props {
  /** Called whenever the camera sees a code, so many times for the same one. */
  readonly onCode: (code: string) => void;
  /** Called when the user doesn't allow the camera. */
  readonly onCancel: () => void;
}

/** Looks for QR codes. */
export function Scanner({ onCode, onCancel }: Props) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.screen}>
      <CameraGate onCancel={onCancel}>
        {onFail => (
          <View style={styles.place}>
            <CameraView facing="back" onFail={onFail} onCode={onCode} />
            <View style={styles.frame} />
            <Text weight="semiBold" color="white" align="center" style={styles.hint}>
              {formatMessage(Messages.scan_code_hint)}
            </Text>
          </View>
        )}
      </CameraGate>
    </View>
  );
}

/**
 * The frame just helps the user to aim: its size isn't passed to the camera. The hint has a dark
 * background, to stay readable over a bright picture.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.black },
  place: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, overflow: 'hidden' },
  frame: {
    width: 240,
    height: 240,
    borderWidth: 4,
    borderRadius: theme.radiusLarge,
    borderColor: theme.white,
  },
  hint: {
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderRadius: theme.radiusSmall,
    backgroundColor: theme.dark,
  },
});
