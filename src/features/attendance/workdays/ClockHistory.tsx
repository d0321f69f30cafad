/*
 * Loads the clock records of a shift and draws them as a timeline, in the order they arrive. For
 * each record `useDeviceName` finds a text for the way it was made, and `ClockEvent` sets it
 * beside the person and the time. A failed load shows a row with a retry, above whatever records
 * there are.
 */
import { StyleSheet, View } from 'react-native';
import { findText } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/workDays';
import { usePages } from '@/records/usePages';
import type { EmployeeShift, TimekeeperLog } from '@/state';
import { theme } from '@/theme';
import { Card } from '@/ui/cards/Card';
import { useIntl } from '@/ui/intl';
import { Section } from '@/ui/Section';
import { ErrorBoundary } from '@/ui/states/ErrorBoundary';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { Text } from '@/ui/Text';
import { ClockTime } from '../ClockTime';

/** In these records `clock_type` is the kind of device. */
function useDeviceName({ clock_type, option }: TimekeeperLog) {
  const { formatMessage } = useIntl();
  // Either part may be missing: a type "A" and a name "B" give "A - B", the name alone gives "B".
  // Without an `option` there is no device text.
  if (clock_type === 'admin') return option && [option.type_name, option.name].filter(Boolean).join(' - ');
  if (clock_type === 'lark') return 'Lark';
  // The message key is put together from the kind, so a new kind needs a message called
  // `clock_type_` plus its value. Where none is found, the device line is left out.
  const text = findText(Messages, `clock_type_${clock_type}`);
  return text && formatMessage(text);
}

interface Props {
  readonly record: TimekeeperLog;
  readonly shift: EmployeeShift;
  /**
   * Ends the timeline: the last event has no stroke leading on from its dot.
   */
  readonly isLast: boolean;
}

function ClockEvent({ record, shift, isLast }: Props) {
  const { formatMessage } = useIntl();
  const device = useDeviceName(record);
  // A record of the kind 'computer' is headed by the device instead of a person. `device` then
  // equals `name`, which keeps the same text from being repeated below.
  const name = record.clock_type === 'computer' ? device : record.created_user?.name;
  // `Number.isInteger` lets 0 through, so the caption shows for any whole number and stays away
  // for null or undefined. A plain truth test would lose the 0.
  return (
    <View style={styles.event}>
      <View style={styles.rail}>
        <View style={styles.ring}>
          <View style={styles.dot} />
        </View>
        {!isLast && <View style={styles.stroke} />}
      </View>
      <View style={styles.texts}>
        <Text bold color="secondary">
          {name}
        </Text>
        {device && device !== name ? <Text look="note">{device}</Text> : null}
        {Number.isInteger(record.is_right_detect) && (
          <Text look="caption">{formatMessage(Messages.detach_ai)}</Text>
        )}
      </View>
      <ClockTime color="secondary" time={record.time} shift={shift} />
    </View>
  );
}

/** Who has recorded which clock time of the shift, and how. */
export function ClockHistory({ shift }: { readonly shift: EmployeeShift }) {
  const { formatMessage } = useIntl();
  const { rows, failure, retry } = usePages({
    path: 'shift/get-checked-time-employee-shift',
    query: { employee_shift_id: shift.id, page: undefined },
    isWhole: true,
  });
  // Loading and an empty history look the same, as neither draws a heading. The check comes after
  // the hooks, which must run in the same order on every render.
  if (!rows.length && !failure) return null;
  // Each event has its own boundary, so a record that can't be drawn drops out without taking the
  // others along. The index serves as key where a record has no id.
  return (
    <Section title={formatMessage(Common.attendance)}>
      {failure && <FailedLoad isRow error={failure.error} retry={retry} />}
      {rows.length > 0 && (
        <Card>
          {rows.map((record, at) => (
            <ErrorBoundary key={record.id ?? at} subject={record} fallback={() => null}>
              <ClockEvent record={record} shift={shift} isLast={at === rows.length - 1} />
            </ErrorBoundary>
          ))}
        </Card>
      )}
    </Section>
  );
}

/**
 * Both circles come from a radius of half the width: 10 of 20 for the ring, 5 of 10 for the dot.
 */
const styles = StyleSheet.create({
  event: { flexDirection: 'row', gap: theme.space.card },
  rail: { alignItems: 'center' },
  // Reaches over the gap to the next event.
  stroke: {
    flex: 1,
    width: 2,
    marginBottom: -theme.space.card,
    backgroundColor: theme.colorSecondary20,
  },
  ring: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 2,
    borderRadius: 10,
    backgroundColor: theme.colorSecondary20,
  },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: theme.colorPrimary },
  texts: { flex: 1 },
});
