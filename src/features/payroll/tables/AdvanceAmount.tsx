import { useState } from 'react';
import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/payroll';
import type { PropsOf } from '@/services/navigation';
import { getToday } from '@/ui/calendar/period';
import { FormAmount } from '@/ui/form/FormAmount';
import { FormDatePicker } from '@/ui/form/FormDatePicker';
import { FormInput } from '@/ui/form/FormInput';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';

/** Notes an advance for as long as the screen is open. */
export default function AdvanceAmount({ componentId }: PropsOf<'ADVANCE_MONEY_DETAIL'>) {
  const { formatMessage } = useIntl();
  const [day, setDay] = useState(getToday);
  const [note, setNote] = useState('');
  const [amount, setAmount] = useState('0');
  return (
    <FormPage
      asksToClose={false}
      componentId={componentId}
      title={formatMessage(Messages.advance_money_detail)}
    >
      <FormDatePicker
        label={formatMessage(Common.date)}
        date={day}
        outputFormat="YYYY-MM-DD"
        onDateChange={setDay}
      />
      <FormInput label={formatMessage(Lists.note)} value={note} onChangeText={setNote} />
      <FormAmount
        label={formatMessage(Common.amount_of_money)}
        value={amount}
        onChangeText={text => setAmount(String(Number.parseInt(text, 10) || 0))}
      />
    </FormPage>
  );
}
