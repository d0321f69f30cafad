import { findMember } from '../company/members';
import { DAY, serverTime } from '../company/serverTime';
import { clockStatus } from '../company/shifts';
import { describeShift, type ShiftState, stateOf } from '../company/workDays';
import type { Routes } from '../route';

export const routes: Routes = {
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

  'GET /timesheet/api/v1/employee/who-is-working-total': ({ company, member }) => {
    const today = serverTime().format(DAY);
    const staff = company.members.filter(({ shop_id }) => shop_id === member.shop_id);
    const shifts = company.shifts.filter(
      ({ working_day, branch_id, user_id }) =>
        working_day === today &&
        staff.some(person => person.user_id === user_id && person.branch_id === branch_id),
    );
    const working = shifts.filter(shift => clockStatus(shift) === 'clock_out');
    const count = (state: ShiftState) => shifts.filter(shift => stateOf(shift) === state).length;
    return {
      on_working: working.length,
      late_working: count('late'),
      on_time: count('onTime'),
      not_working: count('missing'),
      onleave: 0,
      share_location: working.filter(({ user_id }) =>
        staff.some(person => person.user_id === user_id && person.setting.share_location),
      ).length,
    };
  },
};
