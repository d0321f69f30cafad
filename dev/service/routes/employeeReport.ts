/*
 * Adds up an employee's shifts between two dates into groups of named counters or, when the query
 * holds a counter's key, lists the days behind that one counter. Both answers start from the
 * shifts that shiftsOf picks and apply the same count function, so a total and its details agree
 * on what a shift is worth. A new counter needs just an entry in the groups, because the handler
 * walks over them for both answers.
 */
import type { EmployeeShift } from '../company';
import { findMember } from '../company/members';
import { DAY_TIME, serverTime } from '../company/serverTime';
import { hours, round } from '../company/work';
import type { MemberCall, Routes } from '../route';

/**
 * The comparison is between texts, so it holds only while end_time has the DAY_TIME format and
 * that format sorts in order of time.
 */
const isOver = ({ end_time }: EmployeeShift) => end_time < serverTime().format(DAY_TIME);

interface Counter {
  readonly name: string;
  /** What a shift adds to it. */
  readonly count: (shift: EmployeeShift) => number;
}

/** The groups of counters, by their keys. */
const groups: readonly Readonly<Record<string, Counter>>[] = [
  {
    NGAYCONG_THUCTE: { name: 'Ngày công thực tế', count: shift => (shift.checkout_time ? 1 : 0) },
    CONG_CHUAN: { name: 'Công chuẩn', count: () => 1 },
  },
  {
    GIOCONG_THUCTE: {
      name: 'Giờ công thực tế',
      count: ({ checkin_time, checkout_time }) => hours(checkin_time, checkout_time),
    },
    GIOCONG_TIEUCHUAN: {
      name: 'Giờ công tiêu chuẩn',
      count: ({ start_time, end_time }) => hours(start_time, end_time),
    },
  },
  {
    SOLAN_QUENCHECKIN: {
      name: 'Quên vào ca',
      // The three counters of this group exclude each other: a finished shift falls into at most
      // one of them, a running one into none.
      count: shift => (isOver(shift) && !shift.checkin_time && shift.checkout_time ? 1 : 0),
    },
    SOLAN_QUENCHECKOUT: {
      name: 'Quên ra ca',
      count: shift => (isOver(shift) && shift.checkin_time && !shift.checkout_time ? 1 : 0),
    },
    SOLAN_QUENCHECKINOUT: {
      name: 'Quên vào ca và ra ca',
      count: shift => (isOver(shift) && !shift.checkin_time && !shift.checkout_time ? 1 : 0),
    },
  },
];

function shiftsOf({ company, member, query }: MemberCall) {
  const { from_date = '', to_date = '', user_id } = query;
  // When findMember yields nobody, the report is about the caller.
  const user = findMember(company.members, user_id) ?? member;
  // Both ends are included. Without from_date there is no lower limit, but without to_date no day
  // is at or before the empty text, so nothing is found.
  return company.shifts.filter(
    shift => shift.user_id === user.user_id && from_date <= shift.working_day && shift.working_day <= to_date,
  );
}

/** The shifts that count, by day. */
function listDays(shifts: readonly EmployeeShift[], { count }: Counter) {
  const counted = shifts.filter(shift => count(shift));
  // A Set keeps the order of first appearance, so the days come in the order of the shifts,
  // without sorting.
  const days = [...new Set(counted.map(({ working_day }) => working_day))];
  // Values are rounded one by one here, while a total is rounded once after summing, so the
  // details need not add up to it exactly.
  return days.map(title => ({
    title,
    data: counted
      .filter(({ working_day }) => working_day === title)
      .map(shift => ({ ...shift, employee_shift_id: shift.id, value: round(count(shift)) })),
  }));
}

export const routes: Routes = {
  'GET report/get-employee-report': call => {
    const shifts = shiftsOf(call);
    // Keys are tried in the order of the groups, and the first with a non-empty value in the query
    // wins.
    const asked = groups.flatMap(group => Object.entries(group)).find(([key]) => call.query[key]);
    if (asked) return listDays(shifts, asked[1]);
    // The counter without details is recognised by its displayed name, so that text has to change
    // here and in the groups together.
    const total = ({ name, count }: Counter) => ({
      name,
      value: round(shifts.reduce((sum, shift) => sum + count(shift), 0)),
      is_detail: name === 'Công chuẩn' ? 0 : 1,
    });
    return {
      info: groups.map(group =>
        Object.fromEntries(Object.entries(group).map(([key, counter]) => [key, total(counter)])),
      ),
    };
  },
};
