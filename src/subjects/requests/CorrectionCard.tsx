/*
 * Lays out one correction request in two parts with a line between them: when it was made and how
 * it stands, then the shift's day beside the corrected times. Everything comes from the request
 * and the shift nested in it; the card loads nothing and can't be pressed. It returns a fragment
 * without a frame, so whoever uses it supplies the surrounding card.
 */
import { StyleSheet, View } from 'react-native';
import { IconCalendarDate } from '@/icons/records';
import { Messages } from '@/messages/common';
import { writeDate } from '@/services/dates';
import { formatDayAndTime } from '@/services/dates/dayLabels';
import type { EmployeeRequest } from '@/state';
import { theme } from '@/theme';
import { CardLine } from '@/ui/cards/Card';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { useToday } from '@/ui/useToday';
import { formatClockTimes } from './correction';
import { RequestStatus } from './RequestStatus';

/** A correction of clock times on the page of its shift, where person and shift are known. */
export function CorrectionCard({ request }: { readonly request: EmployeeRequest }) {
  const { formatMessage } = useIntl();
  // The creation time is worded relative to this day, so it comes from a hook and not from a date
  // fixed at load.
  const today = useToday();
  // The shift may be absent, hence the optional access to its day below.
  const { created_at, status, employee_shift_obj } = request;
  return (
    <>
      <View style={styles.line}>
        <Text look="note">{created_at && formatDayAndTime(created_at, today)}</Text>
        <RequestStatus status={status} />
      </View>
      <CardLine />
      <View style={styles.line}>
        <IconCalendarDate color={theme.colorPrimary} />
        <View style={styles.date}>
          <Text look="caption">{formatMessage(Messages.date).toUpperCase()}</Text>
          <Text>{writeDate(employee_shift_obj?.working_day)}</Text>
        </View>
        <View style={styles.time}>
          <Text look="caption">{formatMessage(Messages.time).toUpperCase()}</Text>
          <Text bold>{formatClockTimes(request, employee_shift_obj, false)}</Text>
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: theme.space.card,
  },
  date: { flex: 1 },
  time: { alignItems: 'flex-end' },
});
