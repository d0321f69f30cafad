import { Messages as Common } from '@/messages/common';
import { Messages as Requests, TypeNames } from '@/messages/requests';
import type { PropsOf } from '@/services/navigation';
import type { EmployeeShift } from '@/state';
import type { RequestFields } from '@/subjects/requests/fields';
import { getToday } from '@/ui/calendar/period';
import { FormDatePicker } from '@/ui/form/FormDatePicker';
import { FormReason } from '@/ui/form/FormReason';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { SectionTitle } from '@/ui/SectionTitle';
import { NameReceiver } from './NameReceiver';
import { RequestForm } from './RequestForm';
import { ShiftChoice } from './ShiftChoice';
import { noReceiver, type Receiver, ReceiverRows, toReceiverBody } from './ShiftReceiver';
import { useRequester } from './useRequester';
import { useRequestValues } from './useRequestValues';

interface Values extends Receiver {
  readonly date: string;
  readonly shift?: EmployeeShift;
  readonly reason: string;
}

/** Asks to give up a shift, with or without a colleague who takes it. */
function NewShiftChange(opened: PropsOf<'REQUEST_CHANGE_SHIFT'> & { readonly type?: undefined }) {
  const { formatMessage } = useIntl();
  const { values, change, text, day } = useRequestValues<Values>(() => ({
    date: getToday(),
    reason: '',
    ...noReceiver(),
  }));
  const requester = useRequester(() => change({ shift: undefined }));
  const { date, shift, to_user, to_shift } = values;
  const reason = values.reason.trim();
  const { errors, check } = useChecks({
    shift: !shift,
    reason: !reason,
    to_shift: Boolean(to_user) && !to_shift,
  });

  const toBody = (): RequestFields['shift-change'] => ({
    type: 'shift-change',
    reason,
    from_user_id: requester.user_id,
    from_employee_shift_id: shift?.id,
    from_shift_id: shift?.shift_id,
    from_working_day: date,
    ...toReceiverBody(values),
  });

  return (
    <RequestForm
      {...opened}
      title={TypeNames.shift_change}
      requester={requester}
      check={check}
      refusal={Common.pls_fill_all_required_field}
      toBody={toBody}
      shifts={[shift, to_shift].filter(one => one !== undefined)}
      listed={{
        from_employee_shift_id: ({ from_employee_shift_obj }) => from_employee_shift_obj?.id,
        to_user_id: ({ to_user_obj }) => to_user_obj?.id,
        to_employee_shift_id: ({ to_employee_shift_obj }) => to_employee_shift_obj?.id,
        reason: true,
      }}
    >
      <SectionTitle title={formatMessage(Requests.staff_change)} />
      <FormDatePicker {...day('date', Common.date, { shift: undefined })} />
      <ShiftChoice
        params={{ user_id: requester.user_id, working_day: date }}
        selected={shift}
        error={errors.shift}
        onSelect={chosen => change({ shift: chosen })}
      />
      <FormReason {...text('reason', Common.reason)} error={errors.reason} />
      <ReceiverRows {...values} change={change} errors={errors} />
    </RequestForm>
  );
}

export default (opened: PropsOf<'REQUEST_CHANGE_SHIFT'>) =>
  opened.type ? <NameReceiver {...opened} /> : <NewShiftChange {...opened} />;
