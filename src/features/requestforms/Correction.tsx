/*
 * Lets somebody propose other clock times for one shift on one day, with a reason and files. The
 * day leads to a shift, and the shift fills both clock inputs, which can then be edited. The
 * inputs are checked on each render, while building the body is asynchronous: the clocks are first
 * settled against the shift, and what comes out of that is sent, not the raw inputs.
 */
import { Messages as Common } from '@/messages/common';
import { TypeNames } from '@/messages/requests';
import { Messages } from '@/messages/workDays';
import type { Edits } from '@/records/changeRecord';
import { toServerTime } from '@/services/dates';
import { toShiftClock } from '@/services/dates/shiftTimes';
import type { PropsOf } from '@/services/navigation';
import type { EmployeeShift } from '@/state';
import { ClockTimeRows } from '@/subjects/requests/ClockTimeRows';
import {
  type ClockEdit,
  checkClocks,
  toClockEdit,
  toPlannedClocks,
  toServerClock,
} from '@/subjects/requests/clockEdit';
import { listedCorrection } from '@/subjects/requests/correction';
import type { FormOf } from '@/subjects/requests/fields';
import { settleClocks } from '@/subjects/requests/settleClocks';
import { getToday } from '@/ui/calendar/period';
import { DocumentPicker } from '@/ui/files/DocumentPicker';
import { useFiles } from '@/ui/files/useFiles';
import { FormChoice } from '@/ui/form/FormChoice';
import { FormDatePicker } from '@/ui/form/FormDatePicker';
import { FormReason } from '@/ui/form/FormReason';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { SectionTitle } from '@/ui/SectionTitle';
import { useTicking } from '@/ui/useTicking';
import { toForm, toParts } from './form';
import { RequestForm } from './RequestForm';
import { useRequester } from './useRequester';
import { useRequestValues } from './useRequestValues';

/**
 * The two clocks sit beside the other values, so ClockTimeRows can take the whole object and
 * report its edits straight to change.
 */
interface Values extends ClockEdit {
  readonly date: string;
  readonly shift?: EmployeeShift;
  readonly reason: string;
}

/** What was clocked or, without that, planned. */
function readClocks(shift: EmployeeShift): ClockEdit {
  // Each side falls back by itself, and an empty text falls back like a missing one. Clocked in at
  // 08:05 without a clock-out, in a shift planned from 08:00 to 17:00, gives 08:05 and 17:00.
  const [clocked, planned] = [toClockEdit(shift), toPlannedClocks(shift)];
  return { checkin: clocked.checkin || planned.checkin, checkout: clocked.checkout || planned.checkout };
}

/** Asks for other clock times in a shift. */
export default function Correction(opened: PropsOf<'CREATE_EMPLOYEE_SHIFT_REQUEST'>) {
  const { formatMessage } = useIntl();
  const { values, change, text, day } = useRequestValues<Values>(() => ({
    date: getToday(),
    checkin: '',
    checkout: '',
    reason: '',
  }));
  // The list of shifts depends on the requester, so a shift of the former one is dropped.
  const requester = useRequester(() => change({ shift: undefined }));
  const files = useFiles();
  const { date, shift, checkin, checkout } = values;
  const reason = values.reason.trim();
  // Approved, it would end the shift for somebody who is still at work.
  const isAhead = useTicking(() => checkout > toShiftClock(toServerTime(new Date()), shift?.timezone));
  // The later spread wins, so the message about a shift that is not over replaces any other
  // checkout error. An empty checkout sorts before all other text and therefore never counts as
  // ahead.
  const wrong = {
    ...checkClocks(values),
    ...(isAhead && { checkout: formatMessage(Messages.shift_not_over) }),
  };
  // The clock errors join the plain checks for missing values, so a wrong time blocks the form
  // just as an empty reason does.
  const { errors, check } = useChecks({ shift: !shift, ...wrong, reason: !reason });

  // Tells an edit from a prefilled value by comparing the inputs with what readClocks gives for
  // the shift. With 08:05 and 17:00 shown and 18:00 typed as the end, changes holds only checkout:
  // '18:00'; untouched inputs leave it empty. The show callback writes the settled clocks back
  // into the inputs, with the person's own changes laid over them.
  function editsOf(chosen: EmployeeShift): Edits<ClockEdit> {
    const shown = readClocks(chosen);
    return {
      shown,
      changes: {
        ...(checkin !== shown.checkin && { checkin }),
        ...(checkout !== shown.checkout && { checkout }),
      },
      show: settled => change({ ...settled.shown, ...settled.changes }),
    };
  }

  // Settling has to finish before the form is built, since both times are read from its result.
  // Without a shift the inputs are used as they are.
  async function toBody(): FormOf<'employee-shift'> {
    const clocks = shift ? await settleClocks(shift, editsOf(shift), readClocks) : values;
    return toForm(
      toParts({
        type: 'employee-shift',
        reason,
        checkin_time: toServerClock(clocks.checkin, shift?.timezone),
        checkout_time: toServerClock(clocks.checkout, shift?.timezone),
        employee_shift_id: shift?.id,
        working_day: date,
        user_id: requester.user_id,
      }),
      files,
    );
  }

  // A checkout error that is a text explains itself and becomes the refusal; in other cases the
  // general message about required fields is used. Another day drops the shift, because the list
  // is asked for by working_day. Choosing a shift refills both clocks and so overwrites times
  // typed before.
  return (
    <RequestForm
      {...opened}
      title={TypeNames.employee_shift}
      requester={requester}
      check={check}
      refusal={typeof wrong.checkout === 'string' ? wrong.checkout : Common.pls_fill_all_required_field}
      toBody={toBody}
      listed={listedCorrection}
    >
      <FormDatePicker {...day('date', Common.date, { shift: undefined })} />
      <FormChoice<EmployeeShift>
        required
        label={formatMessage(Common.select_shift)}
        list={{
          api: 'shift/list-employee-shift',
          params: { is_unique_shift: 1, is_available: 1, user_id: requester.user_id, working_day: date },
        }}
        selected={shift}
        error={errors.shift}
        onSelect={chosen => change({ shift: chosen, ...readClocks(chosen) })}
      />
      {shift && (
        <>
          <SectionTitle title={formatMessage(Messages.change_time)} />
          <ClockTimeRows shift={shift} clocks={values} errors={errors} onChange={change} />
        </>
      )}
      <FormReason {...text('reason', Common.reason)} error={errors.reason} />
      <DocumentPicker label={formatMessage(Common.documents)} files={files} />
    </RequestForm>
  );
}
