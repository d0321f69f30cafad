/*
 * Draws one signed-in device with its icon, system and last sign-in time, for both the card and
 * the full list. The row only reports a tap on its button: the log-out itself is up to the
 * `onLogout` it is given.
 */
import { StyleSheet } from 'react-native';
import { IconDeviceMobile, IconDeviceWeb } from '@/icons/security';
import { Messages as Account } from '@/messages/accounttab';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/security';
import { formatWithShopFormats } from '@/services/dates';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { StatusPill } from '@/ui/cards/StatusPill';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import type { LoginDevice } from './records';
import { SecurityRow } from './SecurityRow';

/**
 * Keyed by the device's `type`. Any other type finds nothing here, and the row gets no icon.
 */
const icons: Readonly<Record<string, React.ReactNode>> = {
  mobile: <IconDeviceMobile />,
  web: <IconDeviceWeb />,
};

interface Props {
  readonly device: LoginDevice;
  readonly onLogout: (device: LoginDevice) => void;
}

/**
 * The spoken label includes the device, such as "Log out: Pixel", since the visible text is the
 * same in each row. Without a name, the label stands alone, with no colon.
 */
function LogoutButton({ device, onLogout }: Props) {
  const label = useIntl().formatMessage(Account.log_out);
  return (
    <Pressable
      aria-label={[label, device.name].filter(Boolean).join(': ')}
      onPress={() => onLogout(device)}
      style={styles.button}
    >
      <Text look="note" color="secondary">
        {label}
      </Text>
    </Pressable>
  );
}

/** The device in hand can't be logged out here: the account tab does that. */
export function DeviceRow({ device, onLogout }: Props) {
  const { formatMessage } = useIntl();
  const { type = '', name, os = '', last_login } = device;
  // Turned into real booleans because they are used with `&&` below, where a 0 would itself be
  // passed on as content.
  const isCurrent = Boolean(device.is_current);
  const isDeletable = Boolean(device.is_deletable);
  // The first pattern reads the value, the second shows it day first: 2024-05-03 appears as
  // 03/05/2024. Without a value the time stays empty.
  const time = last_login
    ? formatWithShopFormats(last_login, 'YYYY-MM-DD HH:mm:ss').format('DD/MM/YYYY HH:mm:ss')
    : '';
  // A row has the pill or the button, never both. A device that is neither current nor deletable
  // has neither.
  return (
    <SecurityRow
      icon={icons[type]}
      title={name}
      notes={[
        `${formatMessage(Common.operating_system)}: ${os}`,
        `${formatMessage(Messages.login_time)}: ${time}`,
      ]}
      aside={isCurrent && <StatusPill tone="good" label={formatMessage(Messages.current_device)} />}
      button={!isCurrent && isDeletable && <LogoutButton device={device} onLogout={onLogout} />}
    />
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: theme.touch,
    justifyContent: 'center',
    paddingHorizontal: theme.space.page,
    borderWidth: 1,
    borderRadius: theme.radius,
    borderColor: theme.colorSecondaryLight,
  },
});
