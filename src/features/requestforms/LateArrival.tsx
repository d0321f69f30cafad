import { useState } from 'react';
import { Messages as Common } from '@/messages/common';
import { Messages, TypeNames } from '@/messages/requests';
import type { EmployeeShift } from '@/state';
import { FormChoice } from '@/ui/form/FormChoice';
import { FormDatePicker } from '@/ui/form/FormDatePicker';
import { FormTextArea } from '@/ui/form/FormTextArea';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { RequestForm } from '@/ui/requests/RequestForm';
import { useRequester } from '@/ui/requests/useRequester';
import type { RequestFormProps } from './props';

interface Values {
  /** "YYYY-MM-DD HH:mm", on the user's clock. */
  readonly from_time?: string;
  readonly to_time?: string;
  readonly shift?: EmployeeShift;
  readonly reason: string;
}

const time = { required: true, mode: 'datetime', format: 'YYYY-MM-DD HH:mm' } as const;

export default function LateArrival(opened: RequestFormProps & { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  const [values, setValues] = useState<Values>({ reason: '' });
  const change = (part: Partial<Values>) => setValues(held => ({ ...held, ...part }));
  const requester = useRequester(() => change({ shift: undefined }));
  const { from_time, to_time, shift } = values;
  const reason = values.reason.trim();
  const { errors, check } = useChecks({
    from_time: !from_time,
    to_time: !to_time,
    shift: !shift,
    reason: !reason,
  });

  const toBody = () => ({
    type: 'late-soon',
    status: 0,
    reason,
    from_time,
    to_time,
    user_id: requester.user_id,
    employee_shift_ids: [shift?.id],
    shift_ids: [shift?.shift_id],
  });

  return (
    <RequestForm {...opened} title={TypeNames.late_soon} requester={requester} check={check} toBody={toBody}>
      <FormDatePicker
        {...time}
        label={formatMessage(Common.start_time)}
        date={from_time}
        error={errors.from_time}
        onDateChange={start =>
          change({
            from_time: start,
            to_time: to_time && to_time < start ? start : to_time,
            shift: undefined,
          })
        }
      />
      <FormDatePicker
        {...time}
        label={formatMessage(Common.end_time)}
        date={to_time}
        minDate={from_time}
        error={errors.to_time}
        onDateChange={end => change({ to_time: end, shift: undefined })}
      />
      <FormChoice<EmployeeShift>
        required
        label={formatMessage(Common.select_shift)}
        missing={!(from_time && to_time) && formatMessage(Messages.please_select_start_end_date)}
        list={{
          api: 'shift/list-employee-shift',
          params: {
            for_suggesting: 1,
            is_unique_shift: 1,
            is_soon_late_request: 1,
            user_id: requester.user_id,
            from_date: from_time,
            to_date: to_time,
          },
        }}
        selected={shift}
        error={errors.shift}
        onSelect={chosen => change({ shift: chosen })}
      />
      <FormTextArea
        required
        label={formatMessage(Common.reason)}
        placeholder={formatMessage(Common.type_reason)}
        value={values.reason}
        error={errors.reason}
        onChangeText={text => change({ reason: text })}
      />
    </RequestForm>
  );
}
