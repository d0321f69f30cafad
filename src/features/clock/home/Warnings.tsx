import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/home';
import { config } from '@/platform/config';
import { showBatteryGuide } from '@/services/device/battery';
import type { ClockStatus } from '@/state';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { useBatteryWarning } from './useBatteryWarning';

const Words = ({ children }: { readonly children: ReactNode }) => (
  <Text look="note" color="pending">
    {children}
  </Text>
);

function BatteryWarning() {
  const { formatMessage } = useIntl();
  return (
    <Pressable onPress={() => void showBatteryGuide(formatMessage(Common.announcement))} style={styles.box}>
      <Words>{formatMessage(Messages.ignore_battery_warn, { app: config.APP_DISPLAY_NAME })}</Words>
    </Pressable>
  );
}

/** Warns about whatever may keep a clock-in or the path of a shift from being accepted. */
export function Warnings({ status }: { readonly status?: ClockStatus }) {
  return (
    <>
      {useBatteryWarning(status) && <BatteryWarning />}
      {status?.message_image ? (
        <View style={styles.box}>
          <Words>{status.message_image}</Words>
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  box: {
    padding: theme.space.card,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: theme.radius,
    borderColor: theme.ColorWarning,
  },
});
