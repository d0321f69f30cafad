import { View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/shiftForm';
import { getOffsetTimezone } from '@/services/dates';
import { dayjs } from '@/services/dates/dayjs';
import { FormChoice } from '@/ui/form/FormChoice';
import { useIntl } from '@/ui/intl';
import type { Option } from '@/ui/lists/options';
import { Text } from '@/ui/Text';
import { zoneNames } from './zoneNames';

interface Props {
  readonly selected: string;
  readonly disabled: boolean;
  readonly onSelect: (zone: string) => void;
}

function Zone({ name }: { readonly name: string }) {
  const { formatMessage } = useIntl();
  const gmt = `GMT${getOffsetTimezone(name)}`;
  const seconds = (60 * dayjs().tz(name).utcOffset()).toLocaleString('en');
  return (
    <View>
      <Text bold color="secondary">
        {gmt}
      </Text>
      <Text look="note">
        {name} ({gmt}) {formatMessage(Messages.offset)} {seconds}
      </Text>
    </View>
  );
}

/** The time zone in which a shift is worked. */
export function ZoneChoice({ selected, disabled, onSelect }: Props) {
  const { formatMessage } = useIntl();
  return (
    <FormChoice<string>
      label={formatMessage(Common.timezone)}
      disabled={disabled}
      selected={selected}
      list={{
        data: zoneNames,
        timezone: true,
        search: true,
        renderItem: (zone: Option) => <Zone name={String(zone)} />,
      }}
      onSelect={onSelect}
    />
  );
}
