/*
 * Shows a short list of signed-in devices as a section of the security page, with a link to the
 * full list if the service says there are more. The record from `useRecord` feeds the rows, and
 * their log-out buttons all call the one function from `useDeviceLogout`. When a 'loginDevice' is
 * reported through `useStored`, the card drops that row and loads again.
 */
import { Messages } from '@/messages/security';
import { refresh } from '@/records/refresh';
import { useStored } from '@/records/stored';
import { useRecord } from '@/records/useRecord';
import { gotoRoute } from '@/services/navigation';
import { isSet } from '@/state/rows';
import { AppButton } from '@/ui/buttons/Button';
import { useIntl } from '@/ui/intl';
import { Section } from '@/ui/Section';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { Loaded } from '@/ui/states/Loaded';
import { Text } from '@/ui/Text';
import { DeviceRow } from './DeviceRow';
import { LinedCard } from './LinedCard';
import type { LoginDevice } from './records';
import { useDeviceLogout } from './useDeviceLogout';

interface RowsProps {
  readonly devices: readonly LoginDevice[];
  readonly onLogout: (device: LoginDevice) => void;
}

function DeviceRows({ devices, onLogout }: RowsProps) {
  const { formatMessage } = useIntl();
  // An empty list gets a note instead of a card without rows. A reply without `device` ends up
  // here too.
  if (!devices.length) return <Text look="note">{formatMessage(Messages.no_devices)}</Text>;
  return (
    <LinedCard>
      {devices.map(device => (
        <DeviceRow key={device.id} device={device} onLogout={onLogout} />
      ))}
    </LinedCard>
  );
}

/** The devices that were signed in last. */
export function DeviceCard() {
  const { formatMessage } = useIntl();
  const devices = useRecord('employee/get-employee-login-device', { type: 'security_center' });
  const { data, error, isLoading, change, retry } = devices;
  // An error counts only when there is nothing to show: if a reload fails while rows are held,
  // they stay visible.
  const hasFailed = !data && !isLoading && Boolean(error);
  const logout = useDeviceLogout();
  // Others move up.
  useStored('loginDevice', ({ id }) => {
    // Removes the row at once, without waiting for the reload that follows.
    change(held => ({ ...held, device: held.device?.filter(one => one.id !== id) }));
    retry();
  });
  // Without more devices this is `false`, and the section has no link.
  const seeMore = isSet(data?.load_more) && (
    <AppButton
      transparent
      label={formatMessage(Messages.see_more)}
      style={{ paddingHorizontal: 0 }}
      onPress={() => gotoRoute('DEVICE_BONUS')}
    />
  );
  return (
    <Section title={formatMessage(Messages.device_management)} right={seeMore}>
      {hasFailed ? (
        <FailedLoad isRow error={error} retry={refresh} />
      ) : (
        <Loaded load={devices}>
          {shown => <DeviceRows devices={shown.device ?? []} onLogout={logout} />}
        </Loaded>
      )}
    </Section>
  );
}
