import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/clockPlaces';
import { useSubmit } from '@/records/useSubmit';
import { readCurrentWifi } from '@/services/device/currentWifi';
import { showBriefMessage } from '@/services/notices';
import { behindSpinner } from '@/services/notices/overlays';
import { theme } from '@/theme';
import { RadioButton } from '@/ui/fields/RadioButton';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { BranchRows } from './BranchRows';
import { NetworkRows } from './NetworkRows';
import { PlaceFormPage } from './PlaceFormPage';
import type { PlaceValues } from './placeValues';
import { StaffRows } from './StaffRows';
import { type PlaceFormProps, usePlaceForm } from './usePlaceForm';

const matches = [
  [0, Messages.is_ssid],
  [1, Messages.is_both_bssid_ssid],
] as const;

/** A Wi-Fi network within which people may clock. */
export default function WifiForm(props: PlaceFormProps) {
  const { formatMessage } = useIntl();
  const form = usePlaceForm('wifi', props);
  const { values, change } = form;
  const changeAccessPoint = (part: Partial<PlaceValues['accessPoint']>) =>
    change({ accessPoint: { ...values.accessPoint, ...part } });
  const title = formatMessage(Messages.choose_timekeeping_type);
  const { busy, submit } = useSubmit();
  const fill = () =>
    submit(() => behindSpinner(readCurrentWifi()), {
      onSent(network) {
        if (!network) return;
        change({ name: network.name, accessPoint: { ...values.accessPoint, bssid: network.bssid } });
        showBriefMessage(formatMessage(Messages.get_wifi_info_success));
      },
      isRepeatable: true,
    });
  return (
    <PlaceFormPage {...props} title="Wi-Fi" form={form}>
      <NetworkRows
        form={form}
        nameLabel={Messages.is_ssid}
        label="BSSID"
        value={values.accessPoint.bssid}
        onChange={bssid => changeAccessPoint({ bssid })}
        reading={{ label: Messages.get_the_wifi_infomation, busy, onPress: fill }}
      />
      <View role="radiogroup" aria-label={title} style={styles.matches}>
        <Text look="note">{title}</Text>
        {matches.map(([value, label]) => (
          <RadioButton
            key={value}
            label={formatMessage(label)}
            selected={Number(values.accessPoint.is_both_bssid_ssid ?? 0) === value}
            onPress={() => changeAccessPoint({ is_both_bssid_ssid: value })}
          />
        ))}
      </View>
      <BranchRows form={form} />
      <StaffRows form={form} />
    </PlaceFormPage>
  );
}

const styles = StyleSheet.create({ matches: { gap: theme.space.tight } });
