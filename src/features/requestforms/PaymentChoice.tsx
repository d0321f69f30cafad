import { Messages } from '@/messages/common';
import type { ElementItem } from '@/state';
import { isSameId } from '@/state/rows';
import { FormChoice } from '@/ui/form/FormChoice';
import { useIntl } from '@/ui/intl';

/** Not in cash. */
export const isToBank = (payment?: ElementItem) => isSameId(payment?.value, 0);

interface Props {
  readonly required?: boolean;
  readonly selected?: ElementItem;
  readonly error?: string;
  readonly onSelect: (payment: ElementItem) => void;
}

export function PaymentChoice(row: Props) {
  const { formatMessage } = useIntl();
  return (
    <FormChoice<ElementItem>
      label={formatMessage(Messages.payment_type)}
      placeholder={formatMessage(Messages.choose_type)}
      list={{ api: 'element/list', params: { type: 'payment_type' } }}
      {...row}
    />
  );
}
