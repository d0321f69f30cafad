/*
 * Manages open shifts, which offer a number of places that employees take themselves. One is
 * created with nobody registered, and employees can find it in listFor once is_draft is cleared.
 * Taking a place writes to two stores: a normal shift in company.shifts through placeOn, and the
 * user_id in registered. Deleting has to clear both, so a change to one side must be matched on
 * the other.
 */
import { findMember } from '../company/members';
import { type OpenShift, openShiftsOf, showOpenShift } from '../company/openShifts';
import { daysBetween, isIn, placeOn } from '../company/slots';
import { pagedList } from '../pages';
import { listed } from '../query';
import { HttpError, Refusal } from '../reply';
import type { MemberCall, Routes } from '../route';
import { shopOf } from '../shop';
import { employeeOf, profileOf } from '../staff';

/**
 * An empty list offers the shift to everybody. Somebody without a branch or department id passes
 * only then.
 */
const isOfferedTo = (ids: readonly number[], id: number | undefined) =>
  !ids.length || (id !== undefined && ids.includes(id));

/** What the employee can still take. */
function listFor(call: MemberCall): OpenShift[] {
  const { company, member, query } = call;
  const { start_date = '', end_date = '' } = query;
  const { department_id } = profileOf(company, shopOf(call), member);
  // The range includes both ends, and a missing end_date lets nothing through. Full shifts and
  // those already taken by this member drop out, then branch and department must both fit.
  return openShiftsOf(company)
    .filter(({ is_draft, working_day }) => !is_draft && start_date <= working_day && working_day <= end_date)
    .filter(
      ({ registered, total_employees }) =>
        registered.length < total_employees && !registered.includes(member.user_id),
    )
    .filter(
      shift =>
        isOfferedTo(shift.branch_ids, member.branch_id) && isOfferedTo(shift.department_ids, department_id),
    );
}

function find({ company }: MemberCall, id: unknown) {
  const shifts = openShiftsOf(company);
  const shift = shifts.find(one => `${one.id}` === `${id}`);
  if (!shift) throw new HttpError(404);
  // The array and the position go along so that callers can replace or remove the shift in place.
  return { shift, at: shifts.indexOf(shift), shifts };
}

export const routes: Routes = {
  'GET open-shift/list': ({ company, query }) => {
    // Only the first department asked for counts; without one, the list is not narrowed.
    const [department] = listed(query, 'department_ids').map(Number);
    const shifts = openShiftsOf(company).filter(
      ({ department_ids }) => !department || isOfferedTo(department_ids, department),
    );
    // The answer has one inner list per day, in order, and a day without open shifts keeps its
    // place as an empty list.
    return daysBetween(query.start_date, query.end_date).map(day =>
      shifts
        .filter(({ working_day }) => working_day === day)
        .flatMap(shift => showOpenShift(shift, company.shiftKinds)),
    );
  },

  'POST open-shift/create': ({ company, body }) => {
    const shifts = openShiftsOf(company);
    const total_employees = Number(body.total_employees);
    // Zero, a missing number and text that is no number all end here, since NaN is falsy too.
    if (!total_employees) throw new Refusal(1, 'Vui lòng nhập số lượng nhân viên.');
    const id = Math.max(0, ...shifts.map(shift => shift.id)) + 1;
    // The last three fields follow the body, so nothing sent can set the id or register people in
    // advance.
    shifts.push({ ...(body as unknown as OpenShift), id, total_employees, registered: [] });
    return { id };
  },

  'POST open-shift/publish': ({ company, body }) => {
    const shifts = openShiftsOf(company);
    const ids = body.ids as readonly string[];
    // Checked before any change, so either all the shifts are published or none. The ids must be
    // strings, as they are compared with text.
    if (!ids.every(id => shifts.some(shift => `${shift.id}` === id)))
      throw new Refusal(1, 'Có ca mở đã bị xóa.');
    shifts.forEach((shift, at) => {
      if (ids.includes(`${shift.id}`)) shifts[at] = { ...shift, is_draft: 0 };
    });
    return ids;
  },

  'POST open-shift/delete': call => {
    const { shift, at, shifts } = find(call, call.body.id);
    shifts.splice(at, 1);
    // A taken place was stored under the employee's own branch. Putting the slot's branch into the
    // comparison keeps a difference in branch from hiding the match.
    const isTaken = ({ user_id, ...slot }: MemberCall['company']['shifts'][number]) =>
      shift.registered.includes(user_id) && isIn({ ...shift, branch_id: slot.branch_id })(slot);
    const left = call.company.shifts.filter(one => !isTaken(one));
    // The array is emptied and refilled rather than replaced, so whoever holds it sees the
    // remaining shifts.
    call.company.shifts.splice(0, Number.POSITIVE_INFINITY, ...left);
  },

  'GET open-shift-registeration/list': call => {
    const items = listFor(call).flatMap(shift => showOpenShift(shift, call.company.shiftKinds));
    return pagedList(items, call.query);
  },

  'GET open-shift-registeration/registered-employee-list': call =>
    find(call, call.query.id).shift.registered.flatMap(user_id => {
      // Somebody registered who is no longer a member is left out instead of breaking the list.
      const member = findMember(call.company.members, `${user_id}`);
      return member ? [employeeOf(call.company, shopOf(call), member)] : [];
    }),

  'POST open-shift-registeration/create': call => {
    const { shift, at, shifts } = find(call, call.body.open_shift_id);
    const { user_id, branch_id } = call.member;
    // Both conditions are tested again, because the employee's list may be older than the latest
    // registration.
    if (shift.registered.includes(user_id)) throw new Refusal(1, 'Bạn đã đăng ký ca này.');
    if (shift.registered.length >= shift.total_employees) throw new Refusal(1, 'Ca mở này đã đủ người.');
    // Placing comes first: if placeOn throws, the registration is not recorded.
    placeOn(call.company, { ...shift, branch_id }, user_id, true);
    shifts[at] = { ...shift, registered: [...shift.registered, user_id] };
  },
};
