/*
 * Lists the confirmation events of the one payslip that the route passes in, for the signed-in
 * user. usePages supplies the events and PagedList draws them, each as a row with its time on the
 * left and its outcome on the right.
 */
import { useSelector } from 'react-redux';
import { Messages } from '@/messages/clockRecords';
import { Messages as Common } from '@/messages/common';
import { usePages } from '@/records/usePages';
import { formatWithShopFormats } from '@/services/dates';
import type { PropsOf } from '@/services/navigation';
import { selectors } from '@/state';
import { useIntl } from '@/ui/intl';
import { ListRow } from '@/ui/lists/ListRow';
import { PagedList } from '@/ui/lists/PagedList';
import { ListPage } from '@/ui/pages/ListPage';
import { Text } from '@/ui/Text';

/** When the user has confirmed a payslip, or withdrawn that. */
export default function PayrollConfirmations({ componentId, item }: PropsOf<'HISTORY_CONFIRM_PAYROLL'>) {
  const { formatMessage } = useIntl();
  // Undefined as long as the store holds no organization; the query then carries no user id.
  const user_id = useSelector(selectors.getUserOrganization)?.user_id;
  // No page number is set here: page is passed as undefined, together with isWhole.
  const events = usePages({
    path: 'employee-payroll/list-history-confirm-payroll',
    query: { payroll_id: item.id, user_id, page: undefined },
    isWhole: true,
  });
  return (
    <ListPage componentId={componentId} title={formatMessage(Messages.history_confirm_payroll)}>
      <PagedList
        pages={events}
        renderRow={({ is_employee_confirm, employee_confirm_date }) => {
          // Number lets both 1 and '1' count as confirmed. 0 and null become 0 and a missing value
          // becomes NaN, so these are shown as withdrawn, in the error colour.
          const isConfirmed = Number(is_employee_confirm) === 1;
          return (
            <ListRow
              label={formatWithShopFormats(employee_confirm_date).format('DD-MM-YYYY HH:mm')}
              right={
                <Text look="note" color={isConfirmed ? 'neutral80' : 'error'}>
                  {formatMessage(isConfirmed ? Common.confirmed : Messages.cancel_confirm)}
                </Text>
              }
            />
          );
        }}
      />
    </ListPage>
  );
}
