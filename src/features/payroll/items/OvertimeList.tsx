import { StyleSheet, View } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/payroll';
import { usePages } from '@/records/usePages';
import { formatWithShopFormats, writeDate } from '@/services/dates';
import { writeMinutes } from '@/services/dates/writeMinutes';
import { gotoRoute, type PropsOf } from '@/services/navigation';
import type { EmployeeOvertime } from '@/state';
import { theme } from '@/theme';
import { Fact } from '@/ui/cards/Fact';
import { useIntl } from '@/ui/intl';
import { ListRow } from '@/ui/lists/ListRow';
import { PagedList } from '@/ui/lists/PagedList';
import { ListPage } from '@/ui/pages/ListPage';
import { EmptyState } from '@/ui/states/EmptyState';
import { Text } from '@/ui/Text';
import { writeMonth } from '../writeMonth';
import { toMonthQuery } from './month';

/** The overtime of an employee in a month. */
export default function OvertimeList({ componentId, ...opened }: PropsOf<'ADD_TIME_WORK'>) {
  const intl = useIntl();
  const { formatMessage } = intl;
  const month = toMonthQuery(opened);
  const entries = usePages({
    path: 'allowance/list-employee-overtime',
    query: { ...month, page: undefined },
    isWhole: true,
    kind: 'overtime',
  });
  const open = (itemTimeWork?: EmployeeOvertime) =>
    gotoRoute('ADD_NEW_TIME_WORK', { employeeInfo: opened.employeeInfo, itemTimeWork });
  const toClock = (time: string) => formatWithShopFormats(time).format('HH:mm');
  return (
    <ListPage componentId={componentId} title={formatMessage(Messages.add_time_work)} onAdd={() => open()}>
      {/* What is added for another month doesn't show here. */}
      <View style={styles.head}>
        <Fact label={formatMessage(Lists.month)} value={writeMonth(month)} bold />
      </View>
      <PagedList
        pages={entries}
        empty={<EmptyState onAdd={() => open()} />}
        renderRow={entry => {
          const { start_time, end_time, overtime_hour, overtime_type } = entry;
          const ratio = overtime_type?.ratio && `${formatMessage(Common.ratio)}: ${overtime_type.ratio} (%)`;
          const clock = `${toClock(start_time)} - ${toClock(end_time)}`;
          return (
            <ListRow
              label={writeDate(end_time)}
              note={[clock, ratio].filter(Boolean).join('\n')}
              noteLines={2}
              right={
                overtime_hour ? (
                  <Text bold color="secondary">
                    {writeMinutes(Number(overtime_hour) * 60, intl)}
                  </Text>
                ) : null
              }
              onPress={() => open(entry)}
            />
          );
        }}
      />
    </ListPage>
  );
}

const styles = StyleSheet.create({ head: { padding: theme.space.page, paddingBottom: theme.space.label } });
