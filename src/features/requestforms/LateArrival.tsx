/*
 * Asks for leave to come late or go early within one shift, given by a start, an end and a reason.
 * The order of the inputs matters: both times and the requester determine which shifts can be
 * offered, so a change to any of them clears the chosen shift. The values feed the checks and the
 * body, which RequestForm receives as callbacks.
 */
import { Messages as Common } from '@/messages/common';
import { Messages, TypeNames } from '@/messages/requests';
import type { PropsOf } from '@/services/navigation';
import type { EmployeeShift } from '@/state';
import type { RequestFields } from '@/subjects/requests/fields';
import { FormDatePicker } from '@/ui/form/FormDatePicker';
import { FormReason } from '@/ui/form/FormReason';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { RequestForm } from './RequestForm';
import { ShiftChoice } from './ShiftChoice';
import { useRequester } from './useRequester';
import { useRequestValues } from './useRequestValues';

interface Values {
  readonly from_time?: string;
  readonly to_time?: string;
  /**
   * One shift at most, although the body has lists for it.
   */
  readonly shift?: EmployeeShift;
  readonly reason: string;
}

export default function LateArrival(opened: PropsOf<'CREATE_LATE_SOON_REQUEST'>) {
  const { formatMessage } = useIntl();
  // Only the reason needs a starting value; the times and the shift are undefined until picked.
  const { values, change, text, time } = useRequestValues<Values>(() => ({ reason: '' }));
  // A shift found for one person must not be sent under another's user_id.
  const requester = useRequester(() => change({ shift: undefined }));
  const { from_time, to_time, shift } = values;
  // Spaces alone do not make a reason, neither for the check nor in the body.
  const reason = values.reason.trim();
  const { errors, check } = useChecks({
    from_time: !from_time,
    to_time: !to_time,
    shift: !shift,
    reason: !reason,
  });

  // The single shift is wrapped in two lists of one: { id: 7, shift_id: 2 } gives [7] and [2].
  // Without a shift they would be [undefined], not empty, so the body depends on the check for a
  // shift.
  const toBody = (): RequestFields['late-soon'] => ({
    type: 'late-soon',
    status: 0,
    reason,
    from_time,
    to_time,
    user_id: requester.user_id,
    employee_shift_ids: [shift?.id],
    shift_ids: [shift?.shift_id],
  });

  // RequestForm gets undefined for shifts until one is chosen, and a list of one after that. The
  // end picker takes the start as its earliest date. Until both times are set, the shift choice is
  // given the message asking for them.
  return (
    <RequestForm
      {...opened}
      title={TypeNames.late_soon}
      requester={requester}
      check={check}
      toBody={toBody}
      shifts={shift && [shift]}
      listed={{ from_time: true, to_time: true, reason: true }}
    >
      <FormDatePicker
        {...time('from_time', Common.start_time, { shift: undefined })}
        error={errors.from_time}
      />
      <FormDatePicker
        {...time('to_time', Common.end_time, { shift: undefined })}
        minDate={from_time}
        error={errors.to_time}
      />
      <ShiftChoice
        missing={!(from_time && to_time) && formatMessage(Messages.please_select_start_end_date)}
        params={{
          is_soon_late_request: 1,
          user_id: requester.user_id,
          from_date: from_time,
          to_date: to_time,
        }}
        selected={shift}
        error={errors.shift}
        onSelect={chosen => change({ shift: chosen })}
      />
      <FormReason {...text('reason', Common.reason)} error={errors.reason} />
    </RequestForm>
  );
}
