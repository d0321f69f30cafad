import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/payroll';
import { readFrom } from '@/records/readFrom';
import { useRecord } from '@/records/useRecord';
import { writeDate } from '@/services/dates';
import type { PropsOf } from '@/services/navigation';
import { theme } from '@/theme';
import { getToday } from '@/ui/calendar/period';
import { Fact } from '@/ui/cards/Fact';
import { useIntl } from '@/ui/intl';
import { ListPage } from '@/ui/pages/ListPage';
import { EmptyState } from '@/ui/states/EmptyState';
import { Loaded } from '@/ui/states/Loaded';
import { Tabs } from '@/ui/tabs/Tabs';
import { isConfirmed, type ScoredEmployee } from './records';
import { ScoreSheet } from './ScoreSheet';
import { useScores } from './scores';

/** The values of one KPI result, for each employee. */
export default function KpiScoring({ componentId, data }: PropsOf<'KPI_DETAIL'>) {
  const { formatMessage } = useIntl();
  const scores = useScores(componentId);
  /** It stays as long as the page is open: nothing here leads back to a day whose scores aren't all entered. */
  const [day] = useState(getToday);
  const [tab, setTab] = useState('0');
  const date = data.entering_data_type === 'enter_daily' ? day : undefined;
  const query = { kpi_result_id: data.id, date };
  const scoring = useRecord('kpi/list-kpi-imports', query);
  const { start_time, end_time } = data;

  /** Only their places tell employees from each other. */
  async function readAgain(employee: ScoredEmployee, at: number) {
    const now = (await readFrom('kpi/list-kpi-imports', query)())?.employees?.[at];
    return now && now.user_obj?.name === employee.user_obj?.name ? now : employee;
  }
  return (
    <ListPage componentId={componentId} title={formatMessage(Messages.mark)}>
      <View style={styles.head}>
        <Fact label={formatMessage(Messages.kpi_name)} value={data.name} bold />
        <Fact
          label={formatMessage(Common.time)}
          value={start_time && end_time && `${writeDate(start_time)} - ${writeDate(end_time)}`}
        />
        <Fact label={formatMessage(Common.date)} value={writeDate(date)} bold />
      </View>
      <Loaded load={scoring}>
        {({ employees = [], kpi_template }) =>
          employees.length ? (
            <Tabs
              current={tab}
              onChoose={setTab}
              tabs={employees.map((employee, at) => ({
                id: String(at),
                label: employee.user_obj?.name ?? '',
                content: (
                  <ScoreSheet
                    employee={employee}
                    read={() => readAgain(employee, at)}
                    criteria={kpi_template?.criteria}
                    date={date}
                    disabled={isConfirmed(data)}
                    scores={scores}
                  />
                ),
              }))}
            />
          ) : (
            <EmptyState />
          )
        }
      </Loaded>
    </ListPage>
  );
}

const styles = StyleSheet.create({
  head: { gap: theme.space.tight, padding: theme.space.page, paddingBottom: theme.space.label },
});
