import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/payroll';
import { checkIsSeen } from '@/records/checkIsSeen';
import { readFrom } from '@/records/readFrom';
import type { EditableLoad } from '@/records/useLoad';
import { useSubmit } from '@/records/useSubmit';
import { toServerTime } from '@/services/dates';
import { showBriefMessage } from '@/services/notices';
import { askWhether } from '@/services/notices/ask';
import { postRequest } from '@/services/rest/restClient';
import { unlessArrived } from '@/services/rest/unlessArrived';
import type { EmployeePayroll, PayslipRow } from '@/state';
import { useIntl } from '@/ui/intl';
import { toSalaryGroups } from './salaryGroups';

/** Confirms a payslip or withdraws that, as long as the company has not closed the payroll. */
export function useConfirmation(item: PayslipRow, payslip: EditableLoad<EmployeePayroll>) {
  const { formatMessage } = useIntl();
  const { busy, submit } = useSubmit();

  const read = readFrom('employee-payroll/detail-employee-payroll', { ...item });
  const checkIsCurrent = () =>
    checkIsSeen({
      shown: payslip.data,
      read,
      // The service may work out anew what no line shows.
      toValues: toSalaryGroups,
      refusal: Messages.payslip_changed,
    });

  async function send(is_employee_confirm: 0 | 1) {
    const { data } = payslip;
    if (Number(data?.is_confirm) === 1) return showBriefMessage(formatMessage(Messages.payroll_confirmed));
    const body = { id: item.employee_payroll_id, is_employee_confirm };
    async function post() {
      const now = is_employee_confirm ? await checkIsCurrent() : data;
      // From another tab or phone.
      if (now && Number(now.is_employee_confirm) === is_employee_confirm) return now;
      await unlessArrived(
        postRequest('employee-payroll/employee-confirm-payroll', body),
        async () => Number((await read())?.is_employee_confirm) === is_employee_confirm,
      );
      return { ...now, is_employee_confirm, confirm_date: toServerTime(new Date()) } as EmployeePayroll;
    }
    await submit(post, {
      onSent(stored) {
        payslip.put(stored);
        showBriefMessage(
          formatMessage(
            is_employee_confirm ? Messages.confirm_salary_success : Messages.cancel_confirm_salary_success,
          ),
        );
      },
    });
  }

  async function confirm() {
    const isSure = await askWhether({
      title: formatMessage(Messages.confirm_salary),
      content: formatMessage(Messages.content_confirm_salary),
      leftButtonText: formatMessage(Common.yes),
      rightButtonText: formatMessage(Common.no),
      cancelable: false,
    });
    if (isSure) await send(1);
  }
  return { busy, confirm, withdraw: () => send(0) };
}
