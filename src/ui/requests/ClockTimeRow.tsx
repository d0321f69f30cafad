import { StyleSheet, View } from 'react-native';
import type { MessageEntry } from '@/messages/catalogue';
import type { EmployeeShift } from '@/state';
import { theme } from '@/theme';
import { CheckBox } from '../fields/CheckBox';
import { FormDatePicker } from '../form/FormDatePicker';
import { useIntl } from '../intl';
import { isOnNextDay, moveDay, withTime } from './clockEdit';

interface Props {
  readonly label: MessageEntry;
  /** Names the box that moves the time to the day after the working day. */
  readonly nextDay: MessageEntry;
  readonly shift: EmployeeShift;
  readonly clock: string;
  readonly error?: string;
  readonly onChange: (clock: string) => void;
}

export function ClockTimeRow({ label, nextDay, shift, clock, error, onChange }: Props) {
  const { formatMessage } = useIntl();
  return (
    <View style={styles.row}>
      <FormDatePicker
        required
        mode="time"
        format="HH:mm"
        label={formatMessage(label)}
        date={clock || undefined}
        error={error}
        onDateChange={time => onChange(withTime(clock, time, shift))}
      />
      <CheckBox
        label={formatMessage(nextDay)}
        disabled={!clock}
        checked={isOnNextDay(clock, shift)}
        onToggle={isNext => onChange(moveDay(clock, isNext ? 1 : -1))}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { gap: theme.space.tight } });
