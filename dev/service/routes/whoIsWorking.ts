import type { EmployeeShift } from '../company';
import { DAY, serverTime } from '../company/serverTime';
import { shiftPath } from '../company/shiftPath';
import { clockStatus } from '../company/shifts';
import { stateOf } from '../company/workDays';
import { pagedList } from '../pages';
import type { MemberCall, Routes } from '../route';
import { shopOf } from '../shop';
import { employeeOf } from '../staff';

type Person = ReturnType<typeof employeeOf>;
interface Working {
  readonly shift: EmployeeShift;
  readonly person: Person;
  readonly isSharing: boolean;
}

const isWorking = ({ shift }: Working) => clockStatus(shift) === 'clock_out';

/** Which shifts of today are in each state. */
const states: Readonly<Record<string, (working: Working) => boolean>> = {
  on_working: isWorking,
  not_working: ({ shift }) => stateOf(shift) === 'missing',
  on_time: ({ shift }) => stateOf(shift) === 'onTime',
  late_working: ({ shift }) => stateOf(shift) === 'late',
  onleave: () => false,
  share_location: working => isWorking(working) && working.isSharing,
};

function listToday(call: MemberCall): Working[] {
  const { company, member, query } = call;
  const today = serverTime().format(DAY);
  const shop = shopOf(call);
  const staff = new Map(
    company.members
      .filter(({ shop_id }) => shop_id === member.shop_id)
      .map(one => [`${one.user_id} ${one.branch_id}`, one]),
  );
  const wanted = {
    region_obj: query['region_ids[]'],
    branch_obj: query['branch_ids[]'],
    department_obj: query['department_ids[]'],
    position_obj: query['position_ids[]'],
  };
  const name = (query.filter_name ?? '').toLowerCase();
  return company.shifts
    .filter(({ working_day }) => working_day === today)
    .flatMap(shift => {
      const one = staff.get(`${shift.user_id} ${shift.branch_id}`);
      if (!one) return [];
      const person = employeeOf(company, shop, one);
      const fits = Object.entries(wanted).every(
        ([unit, id]) => !id || `${person[unit as keyof typeof wanted]?.id}` === id,
      );
      return fits && person.name.toLowerCase().includes(name)
        ? [{ shift, person, isSharing: Boolean(one.setting.share_location) }]
        : [];
    });
}

const toItem = ({ shift, person, isSharing }: Working) => ({
  ...shift,
  employee: person,
  branch_obj: person.branch_obj,
  branch_name: person.branch_obj?.name,
  shift: { timezone: shift.timezone },
  locations: isSharing ? shiftPath(shift).reverse() : [],
});

export const routes: Routes = {
  'GET /timesheet/api/v1/employee/who-is-working-total': call => {
    const today = listToday(call);
    return Object.fromEntries(
      Object.entries(states).map(([state, isIn]) => [state, today.filter(isIn).length]),
    );
  },

  'GET /timesheet/api/v1/employee/who-is-working': call => {
    const isIn = states[call.query.type ?? ''] ?? isWorking;
    return pagedList(listToday(call).filter(isIn).map(toItem), call.query);
  },
};
