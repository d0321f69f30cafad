/*
 * Shows which of today's shifts are in which state, as totals and as a list. Both routes start
 * from listToday, which narrows the shifts to what the caller may see and has filtered for, and
 * both use the same tests in states. A total and its list therefore agree for the same query,
 * apart from paging.
 */
import { shiftPath } from '../company/shiftPath';
import { clockStatus } from '../company/shifts';
import { stateOf } from '../company/workDays';
import { pagedList } from '../pages';
import type { MemberCall, Routes } from '../route';
import { shopOf } from '../shop';
import { employeeOf, isWanted } from '../staff';
import { shiftsOfToday } from '../today';

type Working = ReturnType<typeof shiftsOfToday>[number];

/**
 * Somebody whose next step is to clock out is at work now.
 */
const isWorking = ({ shift }: Working) => clockStatus(shift) === 'clock_out';
const isSharing = ({ member }: Working) => Boolean(member.setting.share_location);

/** Which shifts of today are in each state. */
const states: Readonly<Record<string, (working: Working) => boolean>> = {
  on_working: isWorking,
  not_working: ({ shift }) => stateOf(shift) === 'missing',
  on_time: ({ shift }) => stateOf(shift) === 'onTime',
  late_working: ({ shift }) => stateOf(shift) === 'late',
  // No shift is ever counted as leave, so this total stays 0.
  onleave: () => false,
  // The states overlap: a shift counted here is counted under on_working as well.
  share_location: working => isWorking(working) && isSharing(working),
};

/** Home counts without a filter, so heads of a region or a branch are kept to their own here. */
function listToday(call: MemberCall) {
  // A manager filters freely by region and branch. The head of a region is held to that region but
  // can pick branches, and everybody else is held to their own branch, whatever the query says.
  const { company, member, query } = call;
  const { region_id, branch_id } = employeeOf(company, shopOf(call), member);
  const leadsAll = member.client_role === 'MANAGER';
  const leadsRegion = member.client_role === 'REGION';
  const units = {
    region_obj: leadsRegion ? region_id : query['region_ids[]'],
    branch_obj: leadsAll || leadsRegion ? query['branch_ids[]'] : branch_id,
    department_obj: query['department_ids[]'],
    position_obj: query['position_ids[]'],
  };
  return shiftsOfToday(call).filter(({ employee }) => isWanted(employee, query.filter_name, units));
}

const toItem = (working: Working) => {
  // shift is set after the spread and holds only the time zone. The path is sent, in reverse
  // order, only for members who share their location; the others get an empty list.
  const { shift, employee } = working;
  return {
    ...shift,
    employee,
    branch_obj: employee.branch_obj,
    branch_name: employee.branch_obj?.name,
    shift: { timezone: shift.timezone },
    locations: isSharing(working) ? shiftPath(shift).reverse() : [],
  };
};

export const routes: Routes = {
  'GET /timesheet/api/v1/employee/who-is-working-total': call => {
    // The list is built once and counted for each state, so all totals describe the same moment.
    const today = listToday(call);
    return Object.fromEntries(
      Object.entries(states).map(([state, isIn]) => [state, today.filter(isIn).length]),
    );
  },

  'GET /timesheet/api/v1/employee/who-is-working': call => {
    // A missing or unknown type shows those who are working.
    const isIn = states[call.query.type ?? ''] ?? isWorking;
    return pagedList(listToday(call).filter(isIn).map(toItem), call.query);
  },
};
