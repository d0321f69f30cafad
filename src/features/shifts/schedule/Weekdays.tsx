import { StyleSheet, View } from 'react-native';
import { enumerateDaysOfWeek } from '@/services/dates';
import { dayjs } from '@/services/dates/dayjs';
import { CheckBox } from '@/ui/fields/CheckBox';

type Days = readonly (0 | 1)[];

interface Props {
  /** From Monday to Sunday. */
  readonly days: Days;
  readonly onChange: (days: Days) => void;
}

const names = () => enumerateDaysOfWeek(new Date()).map(day => dayjs.utc(day).format('ddd'));

export const Weekdays = ({ days, onChange }: Props) => (
  <View style={styles.days}>
    {names().map((name, at) => (
      <CheckBox
        key={name}
        size="large"
        label={name}
        checked={days[at] === 1}
        onToggle={isOn => onChange(days.with(at, isOn ? 1 : 0))}
        style={styles.day}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  days: { flexDirection: 'row', flexWrap: 'wrap' },
  day: { width: '25%', minWidth: 88 },
});
