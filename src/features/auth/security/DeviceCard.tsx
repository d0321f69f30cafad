import { View } from 'react-native';
import { Messages } from '@/messages/security';
import { gotoRoute } from '@/services/navigation';
import { theme } from '@/theme';
import { AppButton } from '@/ui/buttons/Button';
import { useIntl } from '@/ui/intl';
import { SectionTitle } from '@/ui/SectionTitle';
import { Loaded } from '@/ui/states/Loaded';
import { Text } from '@/ui/Text';
import { useRecord } from '@/ui/useRecord';
import { DeviceRow } from './DeviceRow';
import { LinedCard } from './LinedCard';
import type { LoginDevice } from './records';
import { useDeviceLogout } from './useDeviceLogout';

interface Devices {
  readonly device?: readonly LoginDevice[];
  readonly load_more?: boolean;
}

/** The devices that were signed in last. */
export function DeviceCard() {
  const { formatMessage } = useIntl();
  const devices = useRecord<Devices>('employee/get-employee-login-device', { type: 'security_center' });
  const { data, put, retry } = devices;
  const logout = useDeviceLogout(({ id }) => {
    put({ ...data, device: data?.device?.filter(one => one.id !== id) });
    retry();
  });
  const seeMore = data?.load_more && (
    <AppButton
      transparent
      label={formatMessage(Messages.see_more)}
      style={{ paddingHorizontal: 0 }}
      onPress={() => gotoRoute('DEVICE_BONUS', { callBackApi: retry })}
    />
  );
  return (
    <View style={{ gap: theme.space.card }}>
      <SectionTitle title={formatMessage(Messages.device_management)} right={seeMore} />
      <Loaded load={devices}>
        {({ device = [] }) =>
          device.length > 0 ? (
            <LinedCard>
              {device.map(one => (
                <DeviceRow key={one.id} device={one} onLogout={logout} />
              ))}
            </LinedCard>
          ) : (
            <Text look="note">{formatMessage(Messages.no_devices)}</Text>
          )
        }
      </Loaded>
    </View>
  );
}
