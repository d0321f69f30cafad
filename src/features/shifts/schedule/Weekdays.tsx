import { StyleSheet, View } from 'react-native';
import { enumerateDaysOfWeek } from '@/services/dates';
import { dayjs } from '@/services/dates/dayjs';
import { CheckBox } from '@/ui/fields/CheckBox';

interface Props {
  /** 0 for Monday. */
  readonly days: readonly number[];
  readonly onChange: (days: readonly number[]) => void;
}

const names = () => enumerateDaysOfWeek(new Date()).map(day => dayjs.utc(day).format('ddd'));

export const Weekdays = ({ days, onChange }: Props) => (
  <View style={styles.days}>
    {names().map((name, at) => (
      <CheckBox
        key={name}
        size="large"
        label={name}
        checked={days.includes(at)}
        onToggle={isOn => onChange(isOn ? [...days, at] : days.filter(day => day !== at))}
        style={styles.day}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  days: { flexDirection: 'row', flexWrap: 'wrap' },
  day: { width: '25%', minWidth: 88 },
});
