import { StyleSheet, View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/shiftChooser';
import { wifi } from '@/platform/network/wifi';
import type { AccessPoint } from '@/platform/network/wifi.types';
import { theme } from '@/theme';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { useConnection } from './useConnection';

/** The connection types that have a text. Any others are shown as they are. */
const names = {
  wifi: Messages.wifi,
  cellular: Messages.cellular,
  none: Messages.none,
  other: Common.other,
};
const hasName = (type: string): type is keyof typeof names => type in names;

function Network({ ssid, bssid }: AccessPoint) {
  const { formatMessage } = useIntl();
  const isKnown = ssid && ssid !== 'error' && !ssid.includes('unknown');
  return (
    <View style={styles.network}>
      {isKnown ? (
        <>
          <Text look="note" bold align="right">
            {ssid}
          </Text>
          {bssid ? (
            <Text look="caption" align="right">
              (bssid: {bssid})
            </Text>
          ) : null}
        </>
      ) : (
        <>
          <Text look="note" color="error" align="right">
            {formatMessage(Messages.cant_get_wifi_info)}
          </Text>
          {wifi.needsPosition && (
            <Text look="note" color="error" align="right">
              {formatMessage(Messages.pls_share_location)}
            </Text>
          )}
        </>
      )}
    </View>
  );
}

/** Shows the connection in use, because many workplaces only accept clock-ins from their own network. */
export function Connection() {
  const { formatMessage } = useIntl();
  const { type, accessPoint } = useConnection();
  // Most browsers don't report it.
  if (type === 'unknown') return null;
  return (
    <View style={styles.box}>
      <Text look="note">
        {formatMessage(Messages.connection_type_is)}: {hasName(type) ? formatMessage(names[type]) : type}
      </Text>
      {accessPoint && <Network {...accessPoint} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: theme.touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.card,
    paddingHorizontal: theme.space.card,
    paddingVertical: theme.space.label,
    borderRadius: theme.radius,
    backgroundColor: theme.white,
  },
  network: { flex: 1 },
});
