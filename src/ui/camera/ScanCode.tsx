import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/camera';
import { Messages as Common } from '@/messages/common';
import { CameraView } from '@/platform/camera/CameraView';
import { back } from '@/services/navigation';
import { theme } from '@/theme';
import { useTopBar } from '../bars/useTopBar';
import { useIntl } from '../intl';
import { Text } from '../Text';
import { CameraGate } from './CameraGate';
import { useLeaving } from './useLeaving';

interface Props {
  /** Called with the text of the first code; later ones are ignored. */
  readonly onSuccess: (code: string) => void;
  /** Called if the scanner closes before it has read a code. */
  readonly onClose?: () => void;
  readonly closeOnRead?: boolean;
}

declare module '@/services/navigation' {
  interface ScreenProps {
    SCAN_QRCODE: Props;
  }
}

export default function ScanCode({
  componentId,
  onSuccess,
  onClose,
  closeOnRead = true,
}: Props & { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  const isRead = useRef(false);
  const answered = useLeaving(() => onClose?.());
  const close = () => back(componentId);
  useTopBar(componentId, {
    visible: true,
    title: formatMessage(Common.scan_code),
  });

  function read(code: string) {
    if (isRead.current) return;
    isRead.current = true;
    answered();
    onSuccess(code);
    if (closeOnRead) close();
  }

  return (
    <View style={styles.screen}>
      <CameraGate onCancel={close}>
        {onFail => (
          <View style={styles.place}>
            <CameraView facing="back" onFail={onFail} onCode={read} />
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
