import { IconHistoryList } from '@/icons/attendance';
import { Messages } from '@/messages/accounttab';
import { Messages as Clocks } from '@/messages/clockRecords';
import { useRecord } from '@/records/useRecord';
import { gotoRoute, type PropsOf } from '@/services/navigation';
import type { EmployeePayroll } from '@/state';
import { theme } from '@/theme';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { EmptyState } from '@/ui/states/EmptyState';
import { Loaded } from '@/ui/states/Loaded';
import { Confirmation } from './Confirmation';
import { SalaryCard } from './SalaryCard';
import { toSalaryGroups } from './salaryGroups';
import { useConfirmation } from './useConfirmation';

/** One payslip, which the user can confirm. */
export default function Payslip({ componentId, item }: PropsOf<'VIEW_TEMPORARY_SALARY'>) {
  const { formatMessage } = useIntl();
  const payslip = useRecord('employee-payroll/detail-employee-payroll', { ...item });
  const confirmation = useConfirmation(item, payslip);
  const groups = toSalaryGroups(payslip.data);
  // After a lost answer, what was loaded before may no longer be true.
  const isCurrent = payslip.data && !payslip.error;
  const historyButton = (shown: EmployeePayroll) => ({
    label: formatMessage(Clocks.history_confirm_payroll),
    icon: <IconHistoryList color={theme.colorSecondary} />,
    onPress: () => gotoRoute('HISTORY_CONFIRM_PAYROLL', { item: shown }),
  });
  return (
    <CardPage
      componentId={componentId}
      title={formatMessage(Messages.salary_table)}
      buttons={payslip.data && [historyButton(payslip.data)]}
      load={payslip}
      foot={isCurrent && groups.length > 0 && <Confirmation payslip={payslip.data} {...confirmation} />}
    >
      <Loaded load={payslip}>
        {({ name }) => (groups.length ? <SalaryCard title={name} groups={groups} /> : <EmptyState />)}
      </Loaded>
    </CardPage>
  );
}
