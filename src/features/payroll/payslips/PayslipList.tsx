import { useState } from 'react';
import { IconRowChevron } from '@/icons/signs';
import { Messages } from '@/messages/accounttab';
import { usePages } from '@/records/usePages';
import { dayjs } from '@/services/dates/dayjs';
import { gotoRoute, type PropsOf } from '@/services/navigation';
import { MonthTitle } from '@/ui/calendar/MonthTitle';
import { useIntl } from '@/ui/intl';
import { ListRow } from '@/ui/lists/ListRow';
import { PagedList } from '@/ui/lists/PagedList';
import { ListPage } from '@/ui/pages/ListPage';

/** The user's payslips, by month. */
export default function PayslipList({ componentId }: PropsOf<'SALARY_TABLE_LIST'>) {
  const { formatMessage } = useIntl();
  const [month, setMonth] = useState(() => dayjs().startOf('month'));
  const payslips = usePages({
    path: 'employee-payroll/list-employee-payroll',
    query: { month: month.format('MM'), year: month.format('YYYY'), page: undefined },
    isWhole: true,
  });
  return (
    <ListPage componentId={componentId} title={formatMessage(Messages.salary_table)}>
      <MonthTitle month={month} onChange={setMonth} />
      <PagedList
        pages={payslips}
        renderRow={item => (
          <ListRow
            label={item.name}
            right={<IconRowChevron />}
            onPress={() => gotoRoute('VIEW_TEMPORARY_SALARY', { item })}
          />
        )}
      />
    </ListPage>
  );
}
