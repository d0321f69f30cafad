/*
 * Answers two calls about shifts: the kinds of shift as planned for today, and the shifts of one
 * person at one branch on chosen days, each with its clock status. Both turn day names into server
 * dates through `day`.
 */
import { DAY, SERVER_ZONE, serverTime } from './company/serverTime';
import { clockStatus, planOn } from './company/shifts';
import type { Routes } from './route';

/**
 * Any name but "tomorrow" means today.
 */
const day = (name: string) =>
  serverTime()
    .add(name === 'tomorrow' ? 1 : 0, 'day')
    .format(DAY);

export const shiftRoutes: Routes = {
  /** Keyed by the code of the shift. Each code has a list, because several branches may use it. */
  'GET shift/list-shift': ({ company }) =>
    Object.fromEntries(
      company.shiftKinds.map(kind => [
        kind.shift_key,
        [
          {
            ...planOn(day('today'), kind),
            id: kind.shift_id,
            shift_key: kind.shift_key,
            timezone: SERVER_ZONE,
          },
        ],
      ]),
    ),

  'GET shift/list-employee-shift': ({ company, query }) => {
    // "today,tomorrow" becomes two dates. Without `working_day` this stays undefined, and the list
    // comes out empty.
    const days = query.working_day?.split(',').map(day);
    return company.shifts
      .filter(
        ({ user_id, branch_id }) => `${user_id}` === query.user_id && `${branch_id}` === query.branch_id,
      )
      .filter(({ working_day }) => days?.includes(working_day))
      .map(shift => ({ ...shift, clock_status: clockStatus(shift) }));
  },
};
