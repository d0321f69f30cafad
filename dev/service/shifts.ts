import type { EmployeeShift } from './company';
import { DAY, serverTime } from './company/serverTime';
import type { Routes } from './route';

const day = (name: string) =>
  serverTime()
    .add(name === 'tomorrow' ? 1 : 0, 'day')
    .format(DAY);

/** The next clock action; none once the shift is over. */
function clockStatus({ checkin_time, checkout_time }: EmployeeShift) {
  if (checkout_time) return '';
  return checkin_time ? 'clock_out' : 'clock_in';
}

export const shiftRoutes: Routes = {
  'GET shift/list-employee-shift': ({ company, query }) => {
    const days = query.working_day?.split(',').map(day);
    return company.shifts
      .filter(
        ({ user_id, branch_id }) => `${user_id}` === query.user_id && `${branch_id}` === query.branch_id,
      )
      .filter(({ working_day }) => days?.includes(working_day))
      .map(shift => ({ ...shift, clock_status: clockStatus(shift) }));
  },

  'GET shift/status-clock-in-out-shift': ({ company, member }) => {
    const today = day('today');
    const mine = company.shifts.filter(
      ({ user_id, branch_id }) => user_id === member.user_id && branch_id === member.branch_id,
    );
    const current = mine.find(shift => clockStatus(shift) === 'clock_out');
    return {
      clock_type: current ? 'clock_out' : 'clock_in',
      current_employee_shift: current,
      employee_shifts: mine
        .filter(shift => shift.working_day === today && clockStatus(shift) === 'clock_in')
        .map(shift => ({ shift, is_end_next_day: shift.end_time.startsWith(today) ? 0 : 1 })),
      clock_setting: { is_location_tracking: 0, distance: 50, debug: false, logLevel: 0 },
    };
  },
};
