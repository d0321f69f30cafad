import { IconLoanCoin } from '@/icons/payroll';
import type { MessageEntry } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/salaryAdvance';
import { writeDate } from '@/services/dates';
import { gotoRoute } from '@/services/navigation';
import { keepCurrency } from '@/services/words/numbers';
import type { tones } from '@/theme/tones';
import { StatusPill } from '@/ui/cards/StatusPill';
import { useIntl } from '@/ui/intl';
import { ListRow } from '@/ui/lists/ListRow';
import type { SalaryLoan } from '../props';

type Status = readonly [MessageEntry, keyof typeof tones];

const pending: Status = [Common.pending, 'waiting'];
const statuses: Readonly<Record<number, Status>> = {
  [-2]: [Messages.cancelled, 'bad'],
  [-1]: [Common.denied, 'bad'],
  1: [Common.approved, 'good'],
  2: [Messages.money_received, 'info'],
  3: [Messages.need_pay, 'special'],
  4: [Messages.paid, 'quiet'],
};

export function LoanStatus({ status }: { readonly status?: number }) {
  const { formatMessage } = useIntl();
  const [label, tone] = statuses[Number(status)] ?? pending;
  return <StatusPill label={formatMessage(label)} tone={tone} />;
}

export const LoanRow = ({ loan }: { readonly loan: SalaryLoan }) => (
  <ListRow
    left={<IconLoanCoin width={40} height={40} />}
    label={keepCurrency(loan.name)}
    note={writeDate(loan.created_at)}
    right={<LoanStatus status={loan.status} />}
    onPress={() => gotoRoute('SALARY_ADVANCE_HISTORY_DETAIL', { data: loan })}
  />
);
