import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/salaryAdvance';
import { isSet } from '@/state/rows';
import type { SalaryLoanSupplier } from '../props';

/** Why this supplier can't be asked for this amount, in words for the user. */
export function findProblem(supplier: SalaryLoanSupplier | undefined, amount: string) {
  const { formatMessage } = getIntl();
  if (!supplier) return formatMessage(Messages.please_select_supplier);
  const { is_error, error_message, min_amount = 0, max_amount = 0 } = supplier;
  if (isSet(is_error)) return error_message || formatMessage(Common.something_wrong);
  const money = Number(amount);
  if (!money) return formatMessage(Messages.please_enter_money_amount);
  if (money % 1000) return formatMessage(Messages.invalid_amount);
  if (money < min_amount) return `${formatMessage(Messages.minimum_amount_is)} ${min_amount}`;
  if (money > max_amount) return `${formatMessage(Messages.maximum_amount_is)} ${max_amount}`;
}
