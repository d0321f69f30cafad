/*
 * Collects the start, end, place, shifts and reason of a business trip and turns them into the
 * body of a request. The inputs live in one values object; the checks and the body are both
 * derived from it on each render, and RequestForm is handed the two as callbacks. The times come
 * first, because the shift choice is given a message asking for them until both are set.
 */
import { Messages as Common } from '@/messages/common';
import { Messages, TypeNames } from '@/messages/requests';
import type { PropsOf } from '@/services/navigation';
import type { EmployeeShift } from '@/state';
import type { RequestFields } from '@/subjects/requests/fields';
import { FormDatePicker } from '@/ui/form/FormDatePicker';
import { FormInput } from '@/ui/form/FormInput';
import { FormReason } from '@/ui/form/FormReason';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { RequestForm } from './RequestForm';
import { ShiftChoices } from './ShiftChoice';
import { useRequester } from './useRequester';
import { useRequestValues } from './useRequestValues';

/**
 * An undefined time has not been picked yet, while the text fields start as empty strings.
 */
interface Values {
  readonly from_time?: string;
  readonly to_time?: string;
  readonly place: string;
  readonly shifts: readonly EmployeeShift[];
  readonly reason: string;
}

export default function BusinessTrip(opened: PropsOf<'REQUEST_BUSINESS_TRIP'>) {
  const { formatMessage } = useIntl();
  const { values, change, text, time } = useRequestValues<Values>(() => ({
    place: '',
    shifts: [],
    reason: '',
  }));
  // Shifts are looked up by the requester's user_id, so those chosen for one person must not stay
  // selected for another.
  const requester = useRequester(() => change({ shifts: [] }));
  const { from_time, to_time, place, shifts } = values;
  // Trimmed before the check, so a reason of spaces counts as missing; the body carries the
  // trimmed text too.
  const reason = values.reason.trim();
  const { errors, check } = useChecks({
    from_time: !from_time,
    to_time: !to_time,
    place: !place,
    shifts: !shifts.length,
    reason: !reason,
  });

  // Both id lists come from the same array in the same order, so equal positions describe the same
  // shift: { id: 7, shift_id: 2 } and { id: 9, shift_id: 2 } give [7, 9] and [2, 2]. Repeats have
  // to stay for that to hold.
  const toBody = (): RequestFields['business-trip'] => ({
    type: 'business-trip',
    from_time,
    to_time,
    place,
    reason,
    user_id: requester.user_id,
    employee_shift_ids: shifts.map(({ id }) => id),
    shift_ids: shifts.map(({ shift_id }) => shift_id),
  });

  // A start picked at or after the end moves the end to the same moment, and an end not yet picked
  // gets the start as well; a later end is kept. The times are compared as text, which needs both
  // in one sortable format. The shift choice gets just the first ten characters of each.
  return (
    <RequestForm
      {...opened}
      title={TypeNames.business_trip}
      requester={requester}
      check={check}
      toBody={toBody}
      shifts={shifts}
      listed={{ from_time: true, to_time: true, place: true, reason: true }}
    >
      <FormDatePicker
        {...time('from_time', Common.start_time)}
        error={errors.from_time}
        onDateChange={start =>
          change({ from_time: start, to_time: to_time && to_time > start ? to_time : start })
        }
      />
      <FormDatePicker {...time('to_time', Common.end_time)} minDate={from_time} error={errors.to_time} />
      <FormInput required {...text('place', Messages.place)} error={errors.place} />
      <ShiftChoices
        missing={!(from_time && to_time) && formatMessage(Messages.please_select_start_end_date)}
        params={{
          user_id: requester.user_id,
          from_date: from_time?.slice(0, 10),
          to_date: to_time?.slice(0, 10),
        }}
        selected={shifts}
        error={errors.shifts}
        onSelect={chosen => change({ shifts: chosen })}
      />
      <FormReason {...text('reason', Common.reason)} error={errors.reason} />
    </RequestForm>
  );
}
