import { StyleSheet, View } from 'react-native';
import { IconCheckCircle } from '@/icons/records';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/employeeReport';
import { usePages } from '@/records/usePages';
import { formatShiftHours } from '@/services/dates/shiftTimes';
import { gotoRoute, type PropsOf } from '@/services/navigation';
import { presentRows } from '@/state/rows';
import { theme } from '@/theme';
import { Pressable } from '@/ui/buttons/Pressable';
import { useIntl } from '@/ui/intl';
import { PagedList } from '@/ui/lists/PagedList';
import { ListPage } from '@/ui/pages/ListPage';
import { Text } from '@/ui/Text';
import { isAboutMissed } from '../counters';
import { DayRow } from '../DayRow';
import type { CountedShift } from '../endpoints';

interface ShiftProps {
  readonly shift: CountedShift;
  readonly showsTimes: boolean;
}

function CountedShiftCard({ shift, showsTimes }: ShiftProps) {
  const { formatMessage } = useIntl();
  const { checkin_time, checkout_time, timezone } = shift;
  const zone = { timezone: typeof timezone === 'string' ? timezone : undefined };
  return (
    <Pressable onPress={() => gotoRoute('SHIFT_INFO', { item: shift })} style={styles.card}>
      <Text color="secondary" style={styles.name}>
        {shift.name}
      </Text>
      <Text bold color="secondary">
        {showsTimes ? formatShiftHours(zone, checkin_time, checkout_time) : shift.value}
      </Text>
      {shift.approved ? (
        <View accessible aria-label={formatMessage(Common.approved)}>
          <IconCheckCircle width={18} height={18} color={theme.colorPrimary} />
        </View>
      ) : null}
    </Pressable>
  );
}

/** The shifts behind a counter, day by day. */
export default function EmployeeReportDetail({
  componentId,
  params,
  title,
}: PropsOf<'EMPLOYEE_REPORT_DETAIL'>) {
  const { formatMessage } = useIntl();
  const days = usePages({
    path: 'report/get-employee-report',
    query: { ...params, page: undefined },
    isWhole: true,
    keyOf: day => day.title,
  });
  return (
    <ListPage componentId={componentId} title={title ?? formatMessage(Messages.report)}>
      <View style={styles.page}>
        <PagedList
          pages={days}
          renderRow={day => (
            <DayRow day={day.title.slice(0, 10)} style={styles.day}>
              {presentRows(day.data).map(shift => (
                <CountedShiftCard
                  key={shift.employee_shift_id}
                  shift={shift}
                  showsTimes={isAboutMissed(params)}
                />
              ))}
            </DayRow>
          )}
        />
      </View>
    </ListPage>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.background },
  day: { padding: theme.space.page, paddingBottom: 0 },
  card: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.card,
    padding: theme.space.card,
    borderRadius: theme.radius,
    backgroundColor: theme.white,
  },
  name: { flex: 1 },
});
