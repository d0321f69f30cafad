import { useState } from 'react';
import { Messages as Common } from '@/messages/common';
import { Messages, Penalties } from '@/messages/payroll';
import type { PropsOf } from '@/services/navigation';
import { numberWithCommas } from '@/services/words/numbers';
import { getToday } from '@/ui/calendar/period';
import { FormChoice } from '@/ui/form/FormChoice';
import { FormDatePicker } from '@/ui/form/FormDatePicker';
import { FormInput } from '@/ui/form/FormInput';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';
import { Total } from '../Total';

const reasons = [
  { key: 0, name: Penalties.late, punish_fee: 1000 },
  { key: 1, name: Penalties.no_uniform, punish_fee: 20_000 },
  { key: 2, name: Penalties.phone, punish_fee: 10_000 },
  { key: 3, name: Penalties.smoking, punish_fee: 20_000 },
  { key: 4, name: Penalties.bad_language, punish_fee: 30_000 },
  { key: 5, name: Penalties.no_name_tag, punish_fee: 20_000 },
] as const;

/** Works out a penalty, and stores nothing. */
export default function Penalty({ componentId }: PropsOf<'PUNISH_DETAIL'>) {
  const { formatMessage } = useIntl();
  const [day, setDay] = useState(getToday);
  const [reason, setReason] = useState<(typeof reasons)[number]>();
  const [times, setTimes] = useState('1');
  const fee = reason?.punish_fee ?? 0;
  return (
    <FormPage asksToClose={false} componentId={componentId} title={formatMessage(Messages.punish_detail)}>
      <FormDatePicker
        label={formatMessage(Common.date)}
        date={day}
        outputFormat="YYYY-MM-DD"
        onDateChange={setDay}
      />
      <FormChoice
        label={formatMessage(Common.reason)}
        placeholder={formatMessage(Messages.select_reason)}
        list={{
          data: reasons.map(one => ({ ...one, label: formatMessage(one.name) })),
          optionIndexName: 'label',
          optionIndexValue: 'key',
        }}
        selected={reason && { ...reason, label: formatMessage(reason.name) }}
        onSelect={setReason}
      />
      <FormInput
        disabled
        label={formatMessage(Common.amount_of_money)}
        value={reason ? numberWithCommas(fee) : ''}
      />
      <FormInput
        keyboardType="numeric"
        label={formatMessage(Messages.times)}
        value={times}
        onChangeText={setTimes}
      />
      <Total value={numberWithCommas(fee * (Number(times) || 0))} />
    </FormPage>
  );
}
