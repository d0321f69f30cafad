import { Messages } from '@/messages/payroll';
import { usePages } from '@/records/usePages';
import { gotoRoute, type PropsOf } from '@/services/navigation';
import type { EmployeeAllowance } from '@/state';
import { useIntl } from '@/ui/intl';
import { ListRow } from '@/ui/lists/ListRow';
import { PagedList } from '@/ui/lists/PagedList';
import { ListPage } from '@/ui/pages/ListPage';
import { EmptyState } from '@/ui/states/EmptyState';
import { Text } from '@/ui/Text';
import { Total } from '../Total';
import { writeMonth } from '../writeMonth';
import { totalOf, writeAmount } from './amounts';
import { toMonthQuery } from './month';

/** What an employee receives or pays in a month, of one kind of allowance. */
export default function Allowances({ componentId, ...opened }: PropsOf<'ALLOWANCE'>) {
  const { formatMessage } = useIntl();
  const entries = usePages({
    path: 'allowance/employee-allowance',
    query: { parent_id: opened.data.id, ...toMonthQuery(opened), page: undefined },
    isWhole: true,
    kind: 'allowance',
  });
  const { rows } = entries;
  const open = (itemAllowance?: EmployeeAllowance) =>
    gotoRoute('ADD_ALLOWANCE', { ...opened, itemAllowance, shown: rows });
  const sum = rows.reduce((total, entry) => total + totalOf(entry), 0);
  return (
    <ListPage
      componentId={componentId}
      title={opened.data.allowance_name}
      onAdd={() => open()}
      foot={rows.length > 0 && <Total value={writeAmount(sum, rows[0]?.allowance_type)} />}
    >
      <PagedList
        pages={entries}
        empty={<EmptyState onAdd={() => open()} />}
        renderRow={entry => (
          <ListRow
            label={entry.allowance_name}
            note={`${writeMonth(entry)} · ${formatMessage(Messages.times)}: ${entry.quantity ?? 1}`}
            right={
              <Text bold color="secondary">
                {writeAmount(totalOf(entry), entry.allowance_type)}
              </Text>
            }
            onPress={() => open(entry)}
          />
        )}
      />
    </ListPage>
  );
}
