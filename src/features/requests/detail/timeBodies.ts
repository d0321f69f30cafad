/*
 * Describes, for each type about shifts, days or hours, which values its card shows. Each function
 * turns a request into a head that says when and rows that say what, and the page draws them. They
 * are pure and read nothing but the request, so a missing field ends as an empty value or a row
 * left out, depending on whether the row is built with `ifAny`.
 */
import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/requestDetail';
import { Messages as Cards } from '@/messages/requests';
import type { RequestType } from '@/services/constants';
import { isTomorow } from '@/services/dates';
import { formatShiftHours, nameOtherZone } from '@/services/dates/shiftTimes';
import type { EmployeeRequest } from '@/state';
import { listClockTimes } from '@/subjects/requests/correction';
import { listNames, toDates, toTimes } from '@/subjects/requests/values';
import { type Body, day, ifAny, type ToBody } from './entries';

/**
 * Sets the recorded clock times beside the ones asked for. The shift is split off from the request
 * because both carry clock times, and the rest is what has been asked for.
 */
function correctionBody({ employee_shift_obj: shift, ...request }: EmployeeRequest): Body {
  // The shift comes twice: as the source of the times and as the shift they belong to.
  const [recordedIn, recordedOut] = listClockTimes(shift ?? {}, shift);
  // Now the times come from the request, but still belong to the same shift, so that the two pairs
  // are written alike and can be compared as text. If 08:10 is recorded and 08:00 asked for, the
  // row is marked as the main one; an unchanged time stays plain.
  const [askedIn, askedOut] = listClockTimes(request, shift);
  return {
    head: [
      day(shift?.working_day, Messages.work_day),
      { label: Messages.clock_in_out, value: formatShiftHours(shift ?? {}) },
    ],
    rows: [
      { label: Common.shift, value: shift?.name },
      ...ifAny(Common.timezone, nameOtherZone(shift?.timezone, shift?.start_time)),
      { label: Messages.checkin_time, value: recordedIn },
      { label: Messages.checkout_time, value: recordedOut },
      { label: Common.edited_clock_in_time, value: askedIn, isMain: askedIn !== recordedIn },
      { label: Common.edited_clock_out_time, value: askedOut, isMain: askedOut !== recordedOut },
    ],
  };
}

/**
 * A trip within one day shows its hours in the head; one over several days shows only the dates.
 */
function tripBody({ from_time = '', to_time = '', shifts, place }: EmployeeRequest): Body {
  // The first ten characters are the day, as in YYYY-MM-DD, so the hours do not matter. Two
  // missing times compare as equal and count as one day.
  const isOneDay = from_time.slice(0, 10) === to_time.slice(0, 10);
  // Built in any case, but used only for a single day.
  const time = { label: Common.time, value: toTimes(from_time, to_time) };
  return {
    head: [{ label: Common.date, value: toDates(from_time, to_time) }, ...(isOneDay ? [time] : [])],
    rows: [
      { label: Common.shift, value: listNames(shifts) },
      { label: Cards.place, value: place },
    ],
  };
}

/**
 * Shows both sides of a swap under a heading each. The second side may be open: until both a
 * colleague and a shift are known, a remark stands in place of the name and the shift. The second
 * date is left out of the head if the request has none.
 */
function shiftChangeBody(request: EmployeeRequest): Body {
  const { from_user_obj, from_shift_obj, from_employee_shift_obj, from_working_day } = request;
  const { to_user_obj, to_shift_obj, to_employee_shift_obj, to_working_day } = request;
  // The shift can come in either of two fields, and the first one present wins, as for the giving
  // side below.
  const to = to_shift_obj ?? to_employee_shift_obj;
  return {
    head: [
      day(from_working_day),
      ...(to_working_day ? [day(to_working_day, Messages.date_asked_chagne)] : []),
    ],
    rows: [
      { heading: Cards.staff_change },
      { label: Lists.name, value: from_user_obj?.name },
      { label: Common.shift_name, value: (from_shift_obj ?? from_employee_shift_obj)?.name },
      { heading: Cards.staff_are_asked_to_change },
      ...(to_user_obj && to
        ? [
            { label: Lists.name, value: to_user_obj.name },
            { label: Common.shift_name, value: to.name },
          ]
        : [{ remark: Cards.empty_to_user }]),
    ],
  };
}

/**
 * Leave of type 1 runs over days and shows a first and a last date. The other types show a single
 * date and, if there is a start time, the hours. The note, the creator, the handover and the phone
 * number appear only if they are filled.
 */
function leaveBody(request: EmployeeRequest): Body {
  const { onleave_type, from_date, to_date, start_datetime, end_datetime, total_day, shifts = [] } = request;
  // Takes the zone of the last shift that has one: with zones of A, B and none the result is B.
  // Without shifts it is undefined, and the hours are formatted without a zone.
  const timezone = shifts.findLast(shift => shift.timezone)?.timezone;
  // Without a start there are no hours, and the entry for the time is left out of the head below.
  const hours = start_datetime ? formatShiftHours({ timezone }, start_datetime, end_datetime) : undefined;
  return {
    head: [
      ...(Number(onleave_type) === 1
        ? [day(from_date, Common.start_date), day(to_date, Common.end_date)]
        : [day(from_date), ...(hours ? [{ label: Common.time, value: hours }] : [])]),
    ],
    rows: [
      { label: Cards.total_day, value: total_day, isMain: true },
      { label: Cards.type_leave, value: request.workingday_config?.name },
      ...ifAny(Common.creator, request.created_user_obj?.name),
      { label: Common.shift, value: listNames(shifts) },
      ...ifAny(Lists.note, request.exchange_content),
      ...ifAny(Cards.handover_employee, request.handover_to_obj?.name),
      ...ifAny(Common.phone_number, request.tel),
    ],
  };
}

/**
 * The day in the head is that of the start, also for overtime that runs past midnight; the mark
 * after the hours tells that the end is on another day.
 */
function overtimeBody(request: EmployeeRequest): Body {
  const { start_time, end_time, overtime_hour, overtime_type, branch_overtime_obj, created_user_obj } =
    request;
  // The end is compared with the day on which the overtime starts, not with today. From 22:00 to
  // 02:00 the mark follows the hours in brackets; if it is an empty text, nothing is added to
  // them.
  const mark = isTomorow(end_time, start_time?.slice(0, 10));
  return {
    head: [
      day(start_time),
      { label: Common.time, value: toTimes(start_time, end_time) + (mark && ` (${mark})`) },
      { label: Common.hours, value: overtime_hour },
    ],
    rows: [
      { label: Common.overtime_type, value: overtime_type?.name },
      ...ifAny(Messages.branch_overtime, branch_overtime_obj?.name),
      ...ifAny(Common.creator, created_user_obj?.name),
    ],
  };
}

/** Requests about shifts, days and hours. */
export const timeBodies = {
  'employee-shift': correctionBody,
  'business-trip': tripBody,
  'shift-change': shiftChangeBody,
  onleave: leaveBody,
  overtime: overtimeBody,
  'late-soon': ({ from_time, to_time, shifts }) => ({
    head: [day(from_time), { label: Common.time, value: toTimes(from_time, to_time) }],
    rows: [{ label: Common.shift, value: shifts?.[0]?.name }],
  }),
  // All three rows stay even if a value is missing, as none of them is built with `ifAny`.
  meal: ({ date, shift_obj, meal_coefficient, meal_type_obj }) => ({
    head: [day(date)],
    rows: [
      { label: Common.shift, value: shift_obj?.name },
      { label: Cards.meal_coefficient, value: meal_coefficient },
      { label: Messages.meal_type, value: meal_type_obj?.name },
    ],
  }),
  'quit-work': ({ date, handover_user_obj }) => ({
    head: [day(date)],
    rows: [{ label: Cards.handover_employee, value: handover_user_obj?.name }],
  }),
  'register-shift': ({ date, shift_week_obj }) => ({
    head: [day(date)],
    rows: [{ label: Common.shift, value: shift_week_obj?.name }],
  }),
} satisfies Partial<Record<RequestType, ToBody>>;
