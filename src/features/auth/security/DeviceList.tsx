/*
 * Shows the full, paged list of signed-in devices, opened from the device card. It reads the same
 * path as the card but without the 'security_center' type, and draws the same `DeviceRow` with the
 * same log-out function.
 */
import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/security';
import { usePages } from '@/records/usePages';
import type { PropsOf } from '@/services/navigation';
import { theme } from '@/theme';
import { useIntl } from '@/ui/intl';
import { PagedList } from '@/ui/lists/PagedList';
import { ListPage } from '@/ui/pages/ListPage';
import { EmptyState } from '@/ui/states/EmptyState';
import { DeviceRow } from './DeviceRow';
import { useDeviceLogout } from './useDeviceLogout';

/** All phones and browsers on which the account is signed in. */
export default function DeviceList({ componentId }: PropsOf<'DEVICE_BONUS'>) {
  const { formatMessage } = useIntl();
  // The `kind` is the name under which `DeviceCard` listens for changed devices, so the two have
  // to match.
  const devices = usePages({ path: 'employee/get-employee-login-device', kind: 'loginDevice' });
  const logout = useDeviceLogout();
  return (
    <ListPage componentId={componentId} title={formatMessage(Messages.all_devices)}>
      <PagedList
        pages={devices}
        empty={<EmptyState emptyLabel={formatMessage(Messages.no_devices)} />}
        renderRow={device => (
          <View style={styles.row}>
            <DeviceRow device={device} onLogout={logout} />
          </View>
        )}
      />
    </ListPage>
  );
}

/**
 * Each row draws its own line and spacing, because there is no `LinedCard` around them here.
 */
const styles = StyleSheet.create({
  row: {
    paddingHorizontal: theme.space.page,
    paddingVertical: theme.space.card,
    borderBottomWidth: 1,
    borderColor: theme.colorNeutral10,
  },
});
