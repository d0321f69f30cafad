import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/workDays';
import { useStored } from '@/records/stored';
import { useRecord } from '@/records/useRecord';
import { dayjs } from '@/services/dates/dayjs';
import type { PropsOf } from '@/services/navigation';
import { isBuilding, toWorkDays, withShift } from '@/subjects/shifts/workMonth';
import { theme } from '@/theme';
import { MonthTitle } from '@/ui/calendar/MonthTitle';
import { Card } from '@/ui/cards/Card';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { EmptyState } from '@/ui/states/EmptyState';
import { Loaded } from '@/ui/states/Loaded';
import { PageState } from '@/ui/states/PageState';
import { DayRow } from '../DayRow';
import { MonthShift } from './MonthShift';

/** The shifts of one employee in a month, whose clock times a manager can correct. */
export default function EmployeeMonth({ componentId, employeeInfo }: PropsOf<'WORK_DAY'>) {
  const { formatMessage } = useIntl();
  const { id, name = '', branch_id, shop_id } = employeeInfo;
  // Stays when the next one begins: the last rows of both look alike, and a tick may be meant for yesterday.
  const [month, setMonth] = useState(() => dayjs().startOf('month'));
  const load = useRecord('shift/detail-employee-payroll', {
    user_id: id,
    month: month.month() + 1,
    year: month.year(),
    is_shift: 1,
    shop_id,
  });
  useStored('employeeShift', ({ record }) => {
    if (record) load.change(shown => withShift(shown, record));
    load.retry();
  });
  return (
    <CardPage componentId={componentId} title={name}>
      <MonthTitle month={month} onChange={setMonth} />
      <Loaded load={load}>
        {shown => {
          if (isBuilding(shown))
            return (
              <PageState
                title={formatMessage(Messages.building_calendar)}
                button={{ label: formatMessage(Messages.refresh), onPress: load.retry }}
              />
            );
          const days = toWorkDays(shown);
          if (!days.length) return <EmptyState />;
          return (
            <View style={styles.days}>
              {days.map(({ day, shifts }) => (
                <DayRow key={day} day={day}>
                  <Card style={styles.card}>
                    {shifts.map(shift => (
                      <MonthShift key={shift.id} helped={{ shift, user_id: id, name, branch_id }} />
                    ))}
                  </Card>
                </DayRow>
              ))}
            </View>
          );
        }}
      </Loaded>
    </CardPage>
  );
}

const styles = StyleSheet.create({
  days: { gap: theme.space.card },
  card: { padding: theme.space.label, paddingLeft: theme.space.card },
});
