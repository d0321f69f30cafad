import { StyleSheet, View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/workSchedule';
import { FormEmployees } from '@/subjects/employees/FormEmployee';
import { theme } from '@/theme';
import { SwitchRow } from '@/ui/fields/SwitchRow';
import { FormAddress } from '@/ui/form/FormAddress';
import { FormChoice } from '@/ui/form/FormChoice';
import { FormDatePicker } from '@/ui/form/FormDatePicker';
import { FormInput } from '@/ui/form/FormInput';
import { FormTextArea } from '@/ui/form/FormTextArea';
import { useIntl } from '@/ui/intl';
import { PointPicker } from '@/ui/map/PointPicker';
import { Text } from '@/ui/Text';
import type { WorkScheduleItem } from '../props';
import type { Appointment } from './appointment';
import { colors, nameColor } from './colors';

type Color = NonNullable<WorkScheduleItem['color']>;

const ColorRow = ({ color }: { readonly color: Color }) => (
  <View style={styles.color}>
    <Text color="secondary" style={styles.name}>
      {nameColor(color)}
    </Text>
    <View style={[styles.square, { backgroundColor: color.value }]} />
  </View>
);

interface Props {
  readonly appointment: Appointment;
  readonly onChange: (part: Partial<Appointment>) => void;
}

export function AppointmentForm({ appointment, onChange }: Props) {
  const { formatMessage } = useIntl();
  const { title, time, people, color, note, place } = appointment;
  const changeTime = (part: Partial<Appointment['time']>) => onChange({ time: { ...time, ...part } });
  const clock = { mode: 'time', format: 'HH:mm' } as const;
  return (
    <>
      <FormInput
        label={formatMessage(Common.title)}
        placeholder={formatMessage(Lists.please_type)}
        value={title}
        onChangeText={text => onChange({ title: text })}
      />
      <FormDatePicker
        label={formatMessage(Common.date)}
        date={time.date}
        outputFormat="YYYY-MM-DD"
        onDateChange={date => changeTime({ date })}
      />
      <FormEmployees selected={people} onSelect={chosen => onChange({ people: chosen })} />
      <FormChoice<Color>
        label={formatMessage(Messages.color)}
        list={{
          data: colors.map(one => ({ ...one, name: nameColor(one) })),
          optionIndexValue: 'value',
          renderItem: row => <ColorRow color={row as Color} />,
        }}
        selected={{ ...color, name: nameColor(color) }}
        onSelect={chosen => onChange({ color: colors.find(({ value }) => value === chosen.value) ?? chosen })}
      />
      <SwitchRow
        label={formatMessage(Common.is_all_day)}
        isOn={time.isAllDay}
        onToggle={isAllDay => changeTime({ isAllDay })}
      />
      {!time.isAllDay && (
        <>
          <FormDatePicker
            {...clock}
            label={formatMessage(Common.start_time)}
            date={time.start}
            onDateChange={start => changeTime({ start })}
          />
          <FormDatePicker
            {...clock}
            label={formatMessage(Common.end_time)}
            date={time.end}
            onDateChange={end => changeTime({ end })}
          />
        </>
      )}
      <FormTextArea
        label={formatMessage(Lists.note)}
        placeholder={formatMessage(Lists.please_type)}
        value={note}
        onChangeText={text => onChange({ note: text })}
      />
      <FormAddress
        label={formatMessage(Common.address)}
        placeholder={formatMessage(Lists.please_type)}
        value={place.address}
        onChangeText={address => onChange({ place: address ? { ...place, address } : { address } })}
        onPlace={(address, point) => onChange({ place: { address, point } })}
      />
      <PointPicker point={place.point} onMove={point => onChange({ place: { ...place, point } })} />
    </>
  );
}

const styles = StyleSheet.create({
  color: { flexDirection: 'row', alignItems: 'center', gap: theme.space.card },
  name: { flex: 1 },
  square: { width: 20, height: 20, borderRadius: 4 },
});
