import { Messages } from '@/messages/salaryAdvance';
import { writeMoney } from '@/services/words/numbers';
import { Card } from '@/ui/cards/Card';
import { Fact } from '@/ui/cards/Fact';
import { FormAmount } from '@/ui/form/FormAmount';
import { useIntl } from '@/ui/intl';
import type { SalaryLoanSupplier } from '../props';
import { writeRate } from './writeRate';

interface Props {
  readonly supplier: SalaryLoanSupplier;
  /** As typed. */
  readonly amount: string;
  readonly onChange: (amount: string) => void;
  readonly onNext: () => void;
}

/** The amount, which can't be more than the supplier lends, and what it costs. */
export function AmountCard({ supplier, amount, onChange, onNext }: Props) {
  const { formatMessage } = useIntl();
  const { max_amount = 0, min_amount, min_fee, fee_rate, min_fee_rate, max_fee_rate } = supplier;
  const unit = supplier.currency_unit ?? '';
  // Only thousands are lent.
  const most = max_amount - (max_amount % 1000);
  const toMoney = (value?: number) => (value ? writeMoney(value, unit) : null);
  return (
    <Card>
      <FormAmount
        label={formatMessage(Messages.advance_amount)}
        placeholder={formatMessage(Messages.advance_amount_placeholder)}
        unit={unit}
        value={amount}
        onChangeText={typed => onChange(Number(typed) > most ? String(most) : typed)}
        onSubmitEditing={onNext}
      />
      <Fact label={formatMessage(Messages.fee)} value={fee_rate ? writeRate(fee_rate) : null} />
      <Fact label={formatMessage(Messages.min_fee)} value={min_fee_rate ? writeRate(min_fee_rate) : null} />
      <Fact label={formatMessage(Messages.max_fee)} value={max_fee_rate ? writeRate(max_fee_rate) : null} />
      <Fact label={formatMessage(Messages.minimun_fee)} value={toMoney(min_fee)} />
      <Fact label={formatMessage(Messages.min_advance_amount)} value={toMoney(min_amount)} />
      <Fact label={formatMessage(Messages.max_advance_amount)} value={toMoney(max_amount)} />
    </Card>
  );
}
