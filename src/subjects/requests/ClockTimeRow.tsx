/*
 * Edits one clock time as a time of day plus boxes for the day it falls on. Both parts live in the
 * single string clock, from which the boxes are derived, so there is no state to keep in step.
 * Each change sends a complete day and time to onChange.
 */
import { StyleSheet, View } from 'react-native';
import type { MessageEntry } from '@/messages/catalogue';
import type { EmployeeShift } from '@/state';
import { theme } from '@/theme';
import { CheckBox } from '@/ui/fields/CheckBox';
import { FormDatePicker } from '@/ui/form/FormDatePicker';
import { useIntl } from '@/ui/intl';
import { dayAfter, nearest } from './clockEdit';

interface Props {
  readonly label: MessageEntry;
  /** The days beside the working day on which the time may fall, each with a box. */
  readonly otherDays: readonly { readonly days: number; readonly label: MessageEntry }[];
  readonly shift: EmployeeShift;
  readonly planned: string;
  readonly clock: string;
  readonly error?: string;
  readonly onChange: (clock: string) => void;
}

export function ClockTimeRow({ label, otherDays, shift, planned, clock, error, onChange }: Props) {
  const { formatMessage } = useIntl();
  // Skips the ten characters of the day and the space, keeping the time. A box that is switched
  // off passes 0 and so returns to the working day.
  const onDay = (days: number, time = clock.slice(11)) => `${dayAfter(shift, days)} ${time}`;
  /** Who has forgotten to clock out may have done so days later. */
  const isOnDay = (days: number) =>
    days > 0 ? clock >= dayAfter(shift, days) : clock.startsWith(dayAfter(shift, days));
  const pick = (time: string) => {
    // With other days -1 and 1, picking 23:30 gives three candidates at 23:30:00: on the working
    // day, the day before and the day after. nearest then selects by the present clock and the
    // planned one, so a new time can also change the day.
    const clocks = [0, ...otherDays.map(({ days }) => days)].map(days => onDay(days, `${time}:00`));
    onChange(nearest(clocks, [clock, planned]));
  };
  return (
    <View style={styles.row}>
      <FormDatePicker
        required
        mode="time"
        format="HH:mm"
        label={formatMessage(label)}
        date={clock || undefined}
        error={error}
        onDateChange={pick}
      />
      {otherDays.map(({ days, label: name }) => (
        <CheckBox
          key={days}
          label={formatMessage(name)}
          disabled={!clock}
          checked={isOnDay(days)}
          onToggle={isOn => onChange(onDay(isOn ? days : 0))}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ row: { gap: theme.space.tight } });
