import { StyleSheet, View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/workSchedule';
import { theme } from '@/theme';
import { SwitchRow } from '@/ui/fields/SwitchRow';
import { FormAddress } from '@/ui/form/FormAddress';
import { FormChoice } from '@/ui/form/FormChoice';
import { FormDatePicker } from '@/ui/form/FormDatePicker';
import { FormEmployees } from '@/ui/form/FormEmployee';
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
  const { title, date, isAllDay, start, end, people, color, note, address, point } = appointment;
  const time = { mode: 'time', format: 'HH:mm' } as const;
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
        date={date}
        outputFormat="YYYY-MM-DD"
        onDateChange={day => onChange({ date: day })}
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
        isOn={isAllDay}
        onToggle={isOn => onChange({ isAllDay: isOn })}
      />
      {!isAllDay && (
        <>
          <FormDatePicker
            {...time}
            label={formatMessage(Common.start_time)}
            date={start}
            onDateChange={text => onChange({ start: text })}
          />
          <FormDatePicker
            {...time}
            label={formatMessage(Common.end_time)}
            date={end}
            onDateChange={text => onChange({ end: text })}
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
        value={address}
        // The pin belongs to the address that was there before.
        onChangeText={text => onChange({ address: text, point: undefined })}
        onPlace={(text, place) => onChange({ address: text, point: place })}
      />
      <PointPicker point={point} onMove={place => onChange({ point: place })} />
    </>
  );
}

const styles = StyleSheet.create({
  color: { flexDirection: 'row', alignItems: 'center', gap: theme.space.card },
  name: { flex: 1 },
  square: { width: 20, height: 20, borderRadius: 4 },
});
