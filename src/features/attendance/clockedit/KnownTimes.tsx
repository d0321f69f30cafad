import { StyleSheet, View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/workDays';
import { nameZone } from '@/services/dates/shiftTimes';
import type { EmployeeShift } from '@/state';
import { theme } from '@/theme';
import { Fact } from '@/ui/cards/Fact';
import { useIntl } from '@/ui/intl';
import { ShiftMoment } from '../ShiftMoment';

/** What the new times are compared with: the plan, and what was clocked. */
export function KnownTimes({ shift }: { readonly shift: EmployeeShift }) {
  const { formatMessage } = useIntl();
  const moments = [
    [Common.start_time, shift.start_time],
    [Common.end_time, shift.end_time],
  ] as const;
  const clocked = [
    [Messages.clock_in_at, shift.checkin_time],
    [Messages.clock_out_at, shift.checkout_time],
  ] as const;
  return (
    <View style={styles.times}>
      <Fact bold label={formatMessage(Common.shift)} value={shift.name} />
      <Fact label={formatMessage(Common.timezone)} value={nameZone(shift.timezone, shift.start_time)} />
      {moments.map(([label, time]) => (
        <ShiftMoment key={label.id} label={formatMessage(label)} time={time} shift={shift} />
      ))}
      {clocked.map(([label, time]) => (
        <ShiftMoment key={label.id} isClocked label={formatMessage(label)} time={time} shift={shift} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  times: {
    gap: theme.space.label,
    padding: theme.space.page,
    borderRadius: theme.radius,
    backgroundColor: theme.background,
  },
});
