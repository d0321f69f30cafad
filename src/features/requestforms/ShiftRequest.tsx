/*
 * Lets somebody ask to work in a shift of the week's schedule. The date, the slot and the note
 * live in one set of values, while the requester is kept by its own hook. Requester and date both
 * go into the query for the shifts, so a change of either empties the slot. RequestForm receives
 * the check, the body and the fields to match against listed requests, and takes care of sending.
 */
import { useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { Messages as Requests, TypeNames } from '@/messages/requests';
import { weekOf } from '@/services/dates/weeks';
import type { PropsOf } from '@/services/navigation';
import { type Id, selectors } from '@/state';
import type { RequestFields } from '@/subjects/requests/fields';
import { idByName } from '@/subjects/requests/listed';
import { getToday } from '@/ui/calendar/period';
import { FormChoice } from '@/ui/form/FormChoice';
import { FormDatePicker } from '@/ui/form/FormDatePicker';
import { FormTextArea } from '@/ui/form/FormTextArea';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { RequestForm } from './RequestForm';
import { useRequester } from './useRequester';
import { useRequestValues } from './useRequestValues';

/** A shift of the week's schedule on one day. */
interface Slot {
  readonly id: Id;
  readonly name?: string;
}

interface Values {
  readonly date: string;
  readonly slot?: Slot;
  readonly note: string;
}

/** Asks to work in a shift of the schedule. */
export default function ShiftRequest(opened: PropsOf<'CREATE_REGISTER_SHIFT_REQUEST'>) {
  const { formatMessage } = useIntl();
  const branch_id = useSelector(selectors.getUserOrganization)?.branch_id;
  // Starts on today without a slot, so the check below reports a gap until a shift has been
  // chosen.
  const { values, change, text, day } = useRequestValues<Values>(() => ({ date: getToday(), note: '' }));
  // Shifts are listed by user_id, so a slot from one person's list must not stay for the next
  // requester.
  const requester = useRequester(() => change({ slot: undefined }));
  const { date, slot, note } = values;
  const { user_id } = requester;
  // Derived from the date on each render, so the week asked for can't lag behind the day picked.
  const { week_of_year } = weekOf(date);
  // A true entry marks a field as missing. The note has none, as it may stay empty.
  const { errors, check } = useChecks({ slot: !slot });

  const toBody = (): RequestFields['register-shift'] => ({
    shift_week_id: slot?.id,
    date,
    user_id,
    note,
    type: 'register-shift',
  });
  return (
    <RequestForm
      {...opened}
      title={TypeNames.register_shift}
      requester={requester}
      check={check}
      refusal={Common.pls_fill_all_required_field}
      toBody={toBody}
      listed={{
        date: true,
        // A listed request holds its shift as an object, so the slot is matched through its name.
        shift_week_id: ({ shift_week_obj }) => idByName(slot, shift_week_obj),
        note: true,
      }}
    >
      <FormDatePicker {...day('date', Common.date, { slot: undefined })} />
      <FormChoice<Slot>
        required
        label={formatMessage(Common.shift)}
        placeholder={formatMessage(Common.select_shift)}
        list={{
          api: 'shift/list-shift',
          params: {
            type: 'register_shift',
            user_id,
            week_of_year,
            year: Number(date.slice(0, 4)),
            working_day: date,
            branch_id,
          },
        }}
        selected={slot}
        error={errors.slot}
        onSelect={chosen => change({ slot: chosen })}
      />
      <FormTextArea placeholder={formatMessage(Requests.type_note)} {...text('note', Lists.note)} />
    </RequestForm>
  );
}
