/*
 * Orders meals for a shift over a range of days. One submission covers the whole range, but the
 * resulting requests are listed day by day, so the readers in listed translate between the range
 * in the form and the single day of a listed request. The shift also supplies a first value for
 * the coefficient, which can be typed over before toBody turns it into a number.
 */
import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { Messages as Detail } from '@/messages/requestDetail';
import { Messages } from '@/messages/requestForms';
import { Messages as Requests, TypeNames } from '@/messages/requests';
import { dayjs } from '@/services/dates/dayjs';
import type { PropsOf } from '@/services/navigation';
import type { EmployeeShift } from '@/state';
import type { MealFields } from '@/subjects/requests/fields';
import { idByName } from '@/subjects/requests/listed';
import { getToday } from '@/ui/calendar/period';
import { FormDatePicker } from '@/ui/form/FormDatePicker';
import { FormInput } from '@/ui/form/FormInput';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { AllowanceChoice } from './AllowanceChoice';
import type { AllowanceKind } from './endpoints';
import { RequestForm } from './RequestForm';
import { ShiftChoice } from './ShiftChoice';
import { useRequester } from './useRequester';
import { useRequestValues } from './useRequestValues';

interface Values {
  readonly from_date: string;
  readonly to_date: string;
  readonly shift?: EmployeeShift;
  readonly kind?: AllowanceKind;
  /**
   * Held as typed; toBody has the number.
   */
  readonly meal_coefficient: string;
  readonly note?: string;
}

/**
 * For the waiting message only: 2024-03-05 reads as 05-03-2024. Staying in UTC keeps the day from
 * shifting with the device's time zone.
 */
const toDay = (date: string) => dayjs.utc(date).format('DD-MM-YYYY');

export default function Meal(opened: PropsOf<'CREATE_MEAL_REQUEST'>) {
  const { formatMessage } = useIntl();
  const { values, change, text, day } = useRequestValues<Values>(() => ({
    from_date: getToday(),
    to_date: getToday(),
    meal_coefficient: '',
  }));
  // The shift choice is asked by user_id, so the former person's shift is dropped.
  const requester = useRequester(() => change({ shift: undefined }));
  const { from_date, to_date, shift, kind, meal_coefficient, note } = values;
  // Both days start as today, and the coefficient and the note may stay empty, which leaves two
  // values that can be missing.
  const { errors, check } = useChecks({ shift: !shift, kind: !kind });

  // Cuts off decimals and trailing text: '2' gives 2 and '1.5' gives 1. An empty input gives NaN,
  // which the body sends as null; a typed 0 stays 0, because the test is for NaN and not for a
  // falsy value.
  const meals = Number.parseInt(meal_coefficient, 10);
  const toBody = (): MealFields => ({
    type: 'meal',
    note,
    from_date,
    to_date,
    meal_coefficient: Number.isNaN(meals) ? null : meals,
    shift_id: shift?.shift_id,
    meal_type_id: kind?.id,
    user_id: requester.user_id,
  });
  const days = { fromDate: toDay(from_date), toDate: toDay(to_date) };

  // A listed request whose day lies in the range answers with from_date and so equals the form's
  // value; others answer with their own date. For 2024-03-01 to 2024-03-05, a request of
  // 2024-03-03 gives 2024-03-01, and one of 2024-03-07 gives itself. The upper bound needs the cut
  // to ten characters, since a last day followed by a time would sort after to_date. Choosing a
  // shift replaces the coefficient with the shift's own, or empties it if there is none.
  return (
    <RequestForm
      {...opened}
      title={TypeNames.meal}
      requester={requester}
      check={check}
      refusal={Common.pls_fill_all_required_field}
      api="request/create-meal-request"
      waiting={formatMessage(Messages.create_request_from_date_to_date, days)}
      toBody={toBody}
      type="meal"
      listed={{
        // Each day has a request of its own.
        from_date: ({ date = '' }) => (from_date <= date && date.slice(0, 10) <= to_date ? from_date : date),
        // The form sends an id while the list has an object, so idByName gets the chosen id and
        // name along with that object.
        shift_id: ({ shift_obj }) =>
          idByName(shift && { id: shift.shift_id ?? '', name: shift.name }, shift_obj),
        // The chosen kind has its name under allowance_name, so it is rewritten to the id and name
        // pair idByName takes.
        meal_type_id: ({ meal_type_obj }) =>
          idByName(kind && { id: kind.id, name: kind.allowance_name }, meal_type_obj),
        meal_coefficient: true,
        note: true,
      }}
    >
      <FormDatePicker {...day('from_date', Common.from_date, { shift: undefined })} />
      <FormDatePicker {...day('to_date', Common.to_date, { shift: undefined })} />
      <ShiftChoice
        params={{ user_id: requester.user_id, from_date, to_date }}
        selected={shift}
        error={errors.shift}
        onSelect={chosen =>
          change({ shift: chosen, meal_coefficient: String(chosen.meal_coefficient ?? '') })
        }
      />
      <AllowanceChoice
        parent="suat-an"
        is_all={1}
        label={Detail.meal_type}
        selected={kind}
        error={errors.kind}
        onSelect={chosen => change({ kind: chosen })}
      />
      <FormInput keyboardType="numeric" {...text('meal_coefficient', Requests.meal_coefficient)} />
      <FormInput {...text('note', Lists.note)} />
    </RequestForm>
  );
}
