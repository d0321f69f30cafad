/*
 * Lays out the shifts of a branch for the time sheet. staffOf collects the people with one list of
 * shifts per day, in the order of the days asked for. From that, one view builds lines grouped by
 * department and the other builds one row per person. Each view pages its rows by its own size.
 * The list of shifts an employee can choose from takes a separate path through the shift kinds.
 */
import type { EmployeeShift } from '../company';
import { isOffered, planOn } from '../company/shifts';
import { daysBetween } from '../company/slots';
import { pagedList } from '../pages';
import type { MemberCall, Routes } from '../route';
import { shopOf } from '../shop';
import { profileOf } from '../staff';

const PER_PAGE = { departments: 2, employees: 20 };

/** The people of the branch, each with their shifts on every day of the week. */
function staffOf(call: MemberCall) {
  // A missing or zero branch_id falls back to the shop's first branch. Days without a shift keep
  // an empty list, so a position in days means the same date for everybody.
  const { company, query } = call;
  const shop = shopOf(call);
  const branch_id = Number(query.branch_id) || shop.branches[0]?.id;
  const days = daysBetween(query.start_date, query.end_date);
  return company.members
    .filter(member => member.shop_id === shop.id && member.branch_id === branch_id)
    .map(member => ({
      user_id: member.user_id,
      name: member.name,
      department_id: profileOf(company, shop, member).department_id,
      days: days.map(day =>
        company.shifts.filter(shift => shift.user_id === member.user_id && shift.working_day === day),
      ),
    }));
}
type Person = ReturnType<typeof staffOf>[number];

/**
 * The shift's own name moves to shift_name, because name is taken by the person.
 */
const cell = ({ name }: Person, shift: EmployeeShift) => ({ ...shift, name, shift_name: shift.name });

/** As many lines as the person has shifts on one day, and at least one. */
function linesOf(person: Person) {
  // With 2, 0 and 1 shifts on three days there are two lines: the first holds shift, empty, shift
  // and the second shift, empty, empty. Empty cells still carry the person, so a line can be told
  // apart even without any shift.
  const { user_id, name, days } = person;
  const count = Math.max(1, ...days.map(shifts => shifts.length));
  return Array.from({ length: count }, (_, line) =>
    days.map(shifts => {
      const shift = shifts[line];
      return shift ? cell(person, shift) : { id: null, empty_shift: 1, user_id, name };
    }),
  );
}

export const routes: Routes = {
  'GET timesheet/by-department': call => {
    // Departments without staff stay in the list with no lines. The sort works on the array that
    // filter has just made, so the shop's own order isn't touched.
    const { department_id } = call.query;
    const staff = staffOf(call);
    const rows = shopOf(call)
      .departments.filter(({ id }) => !department_id || `${id}` === department_id)
      .sort((one, other) => one.id - other.id)
      .map(({ id, name }) => ({
        id,
        name,
        shifts: staff.filter(person => person.department_id === id).flatMap(linesOf),
      }));
    return pagedList(rows, call.query, PER_PAGE.departments);
  },

  'GET timesheet/overlap-by-employee': call => {
    // People without a shift in the whole period are left out here, unlike in the view by
    // department. Each day keeps its shifts together in one list.
    const rows = staffOf(call)
      .filter(({ days }) => days.some(shifts => shifts.length > 0))
      .map(person => ({
        user_id: person.user_id,
        name: person.name,
        shifts: person.days.map(shifts => shifts.map(shift => cell(person, shift))),
      }));
    return pagedList(rows, call.query, PER_PAGE.employees);
  },

  'GET timesheet/shift-list-for-employee': ({ company, member, query }) => {
    // Without a usable branch_id the member's own branch counts. The id is set after the spread,
    // so the reply goes by the id of the shift kind whatever planOn puts there.
    const { working_day = '', branch_id } = query;
    return company.shiftKinds
      .filter(kind => isOffered(kind, working_day, Number(branch_id) || member.branch_id))
      .map(kind => ({ ...planOn(working_day, kind), id: kind.shift_id }));
  },

  'GET setup/clock-setting': () => ({ items: { number_week_register_shift: 4 } }),
};
