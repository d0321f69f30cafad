import { useState } from 'react';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/payroll';
import { dayjs } from '@/services/dates/dayjs';
import type { PropsOf } from '@/services/navigation';
import { numberWithCommas } from '@/services/words/numbers';
import { FormChoice } from '@/ui/form/FormChoice';
import { FormDatePicker } from '@/ui/form/FormDatePicker';
import { FormInput } from '@/ui/form/FormInput';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';
import { Total } from '../Total';

interface PenaltyReason {
  readonly key: number;
  readonly label: string;
  readonly punish_fee: number;
}

/** The same in every language. */
const reasons: readonly PenaltyReason[] = [
  { key: 0, label: 'Đi trễ 1 phút', punish_fee: 1000 },
  { key: 1, label: 'Không mặc đồng phục', punish_fee: 20_000 },
  { key: 2, label: 'Sử dụng điện thoại trong giờ làm', punish_fee: 10_000 },
  { key: 3, label: 'Hút thuốc tại nơi làm việc', punish_fee: 20_000 },
  { key: 4, label: 'Văng tục, đùa giỡn trong giờ làm', punish_fee: 30_000 },
  { key: 5, label: 'Không đeo bảng tên', punish_fee: 20_000 },
];

/** Works out a penalty, and stores nothing. */
export default function Penalty({ componentId }: PropsOf<'PUNISH_DETAIL'>) {
  const { formatMessage } = useIntl();
  const [day, setDay] = useState(() => dayjs().format('YYYY-MM-DD'));
  const [reason, setReason] = useState<PenaltyReason>();
  const [times, setTimes] = useState('1');
  const fee = reason?.punish_fee ?? 0;
  return (
    <FormPage componentId={componentId} title={formatMessage(Messages.punish_detail)}>
      <FormDatePicker
        label={formatMessage(Common.date)}
        date={day}
        outputFormat="YYYY-MM-DD"
        onDateChange={setDay}
      />
      <FormChoice<PenaltyReason>
        label={formatMessage(Common.reason)}
        placeholder={formatMessage(Messages.select_reason)}
        list={{ data: reasons, optionIndexName: 'label', optionIndexValue: 'key' }}
        selected={reason}
        onSelect={setReason}
      />
      <FormInput
        disabled
        label={formatMessage(Common.amount_of_money)}
        value={reason && numberWithCommas(fee)}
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
