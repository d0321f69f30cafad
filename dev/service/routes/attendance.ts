import dayjs from 'dayjs';
import { clockRecordsOf } from '../company/clockRecords';
import { findMember } from '../company/members';
import { DAY, DAY_TIME, serverTime } from '../company/serverTime';
import { planOn } from '../company/shifts';
import { describeShift } from '../company/workDays';
import type { MemberCall, Routes } from '../route';

const WINDOW = 60;
const shifted = (time: string, minutes: number) => dayjs.utc(time).add(minutes, 'minute').format(DAY_TIME);

/** A kind of shift on one day, with the times within which clocking counts. */
function defineShift({ company, member, query }: MemberCall) {
  const { id, show_by_date = serverTime().format(DAY) } = query;
  const kind = company.shiftKinds.find(({ shift_id }) => `${shift_id}` === id) ?? company.shiftKinds[0];
  // A flexible shift is of no kind: only its entry has its times.
  const own = company.shifts.find(
    shift =>
      `${shift.shift_id}` === id &&
      shift.user_id === member.user_id &&
      shift.working_day === show_by_date.slice(0, DAY.length),
  );
  const planned = own ?? (kind && planOn(show_by_date, kind));
  if (!planned) return;
  const { shift_id, name, timezone, start_time, end_time } = planned;
  const shift = { shift_id, name, timezone };
  return {
    ...shift,
    start_time,
    end_time,
    start_check_in_time: shifted(start_time, -WINDOW),
    end_check_in_time: shifted(start_time, WINDOW),
    start_check_out_time: shifted(end_time, -WINDOW),
    end_check_out_time: shifted(end_time, 2 * WINDOW),
    lately_check_in: 10,
    early_check_out: 5,
  };
}

export const routes: Routes = {
  'GET shift/detail-shift': defineShift,

  'GET shift/detail-employee-shift': ({ company, query }) => {
    const shift = company.shifts.find(({ id }) => id === query.id);
    return shift && describeShift(company, shift);
  },

  /** In these records `clock_type` is the kind of device. */
  'GET shift/get-checked-time-employee-shift': ({ company, query }) => {
    const shift = company.shifts.find(({ id }) => id === query.employee_shift_id);
    const records = shift ? clockRecordsOf(company, shift) : [];
    return records.map(({ device, ...record }) => ({ ...record, clock_type: device }));
  },

  'GET shift/detail-employee-payroll': ({ company, query }) => {
    const { user_id, first_day = '', last_day = '', year, month = '' } = query;
    const member = findMember(company.members, user_id);
    const isAsked = (day: string) =>
      year ? day.startsWith(`${year}-${month.padStart(2, '0')}`) : first_day <= day && day <= last_day;
    const shifts = company.shifts
      .filter(shift => shift.user_id === member?.user_id && shift.branch_id === member.branch_id)
      .filter(({ working_day }) => isAsked(working_day))
      .map(shift => describeShift(company, shift));
    const days = new Set(shifts.map(({ working_day }) => working_day).sort());
    const on = (day: string) => shifts.filter(({ working_day }) => working_day === day);
    return { shifts: Object.fromEntries([...days].map(day => [day, on(day)])) };
  },
};
