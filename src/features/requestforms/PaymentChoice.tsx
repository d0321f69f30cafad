import { Messages } from '@/messages/common';
import type { Id } from '@/state';
import { isSameId } from '@/state/rows';
import { FormChoice } from '@/ui/form/FormChoice';
import { useIntl } from '@/ui/intl';

export interface PaymentType {
  readonly id: Id;
  readonly name?: string;
  /** 0 if the money goes to a bank account. */
  readonly value?: Id;
}

export const isToBank = (payment?: PaymentType) => isSameId(payment?.value, 0);

interface Props {
  readonly required?: boolean;
  readonly selected?: PaymentType;
  readonly error?: string;
  readonly onSelect: (payment: PaymentType) => void;
}

export function PaymentChoice(row: Props) {
  const { formatMessage } = useIntl();
  return (
    <FormChoice<PaymentType>
      label={formatMessage(Messages.payment_type)}
      placeholder={formatMessage(Messages.choose_type)}
      list={{ api: 'element/list', params: { type: 'payment_type' } }}
      {...row}
    />
  );
}
