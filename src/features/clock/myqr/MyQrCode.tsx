import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/pins';
import { back, type PropsOf } from '@/services/navigation';
import { theme } from '@/theme';
import { useTopBar } from '@/ui/bars/useTopBar';
import { Scanner } from '@/ui/camera';
import { useIntl } from '@/ui/intl';
import { TabStrip } from '@/ui/tabs/TabStrip';
import { OwnCode } from './OwnCode';

/** Scans one code, or shows the user's own for others to scan. */
export default function MyQrCode({ componentId, onSuccess }: PropsOf<'MY_QRCODE'>) {
  const { formatMessage } = useIntl();
  const [current, setCurrent] = useState<'scan' | 'own'>('scan');
  const isRead = useRef(false);
  useTopBar(componentId, { visible: true, borderless: true, title: 'QR' });
  const close = () => back(componentId);

  function read(code: string) {
    if (isRead.current) return;
    isRead.current = true;
    // Closes first: the handler may open another screen in its place.
    close();
    onSuccess?.(code);
  }

  const tabs = [
    { id: 'scan', label: formatMessage(Common.scan_code) },
    { id: 'own', label: formatMessage(Messages.my_qrcode) },
  ] as const;
  return (
    <View style={styles.page}>
      <TabStrip tabs={tabs} current={current} onChoose={setCurrent} />
      {/* The camera is only on while it is in sight. */}
      {current === 'scan' ? <Scanner onCode={read} onCancel={close} /> : <OwnCode />}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: theme.white } });
