/*
 * Shows which shifts of a week can be taken and by whom they are, and puts people on them or takes
 * them off. The common unit is the slot, made of a branch, a shift and a day; offer builds slots
 * from the week, and slotOf builds one from a body. The staff shown is read afresh from
 * company.shifts on each call, so a removal by reject-shift shows in the next answer.
 */
import dayjs from 'dayjs';
import type { EmployeeShift } from '../company';
import { findMember, personOf } from '../company/members';
import { serverTime } from '../company/serverTime';
import { isOffered, planOn, type ShiftKind } from '../company/shifts';
import { daysOfWeek, isIn, placeOn, readSlotId, type Slot, slotId } from '../company/slots';
import { HttpError, Refusal } from '../reply';
import type { Call, MemberCall, Routes } from '../route';

/** Whether the staff of a week's shifts is settled. Next week's evenings in Thủ Đức are. */
const isConfirmed = (branch_id: number, shift_key: string | undefined, week: string | number) =>
  branch_id === 12 && shift_key === 'CA_TOI' && Number(week) === serverTime().add(1, 'week').isoWeek();

/** The shift on each day of the requested week. */
function offer({ company, member, query }: MemberCall, kind: ShiftKind) {
  const { week_of_year = '', year = '' } = query;
  // A missing or empty branch falls back to the member's own.
  const branch_id = Number(query.branch_id || member.branch_id);
  // Days on which the shift isn't offered are left out, so the result can be shorter than the
  // week.
  const days = daysOfWeek(week_of_year, year).filter(day => isOffered(kind, day, branch_id));
  return days.map(working_day => {
    const slot = { branch_id, shift_id: kind.shift_id, working_day };
    // The id comes after the person's fields and so wins over theirs. It is that of the employee's
    // shift, which is what reject-shift takes as its id.
    const staff = company.shifts.filter(isIn(slot)).map(({ id, user_id }) => ({
      ...personOf(company.members, user_id),
      id,
      user_id,
    }));
    // The id stands after the plan so that the slot's id holds. It is the value that slotOf reads
    // back from shift_week_id.
    return {
      ...slot,
      ...planOn(working_day, kind),
      id: slotId(slot),
      shift_type: kind.isStandard ? 'standard_working' : 'register',
      is_confirm: isConfirmed(branch_id, kind.shift_key, week_of_year) ? 1 : 0,
      total_register: staff.length,
      is_registered: staff.some(({ user_id }) => user_id === member.user_id) ? 1 : 0,
      employees: staff,
    };
  });
}

/** Managers send the id of the slot; employees send its branch, shift and day. */
const slotOf = ({ body }: Call): Slot =>
  body.shift_week_id
    ? readSlotId(body.shift_week_id)
    : {
        branch_id: Number(body.branch_id),
        shift_id: Number(body.shift_id),
        working_day: String(body.working_day),
      };

/** Employees can't change what has been confirmed. */
function refuseConfirmed({ company, member }: MemberCall, { branch_id, shift_id, working_day }: Slot) {
  // A slot knows the shift by its id, but confirmation goes by the key, so the key is looked up
  // first.
  const key = company.shiftKinds.find(kind => kind.shift_id === shift_id)?.shift_key;
  // Read as UTC so that the time zone of the process can't move the day into a neighbouring week.
  const week = dayjs.utc(working_day).isoWeek();
  if (member.client_role === 'EMPLOYEE' && isConfirmed(branch_id, key, week))
    throw new Refusal(1, 'Ca này đã được xác nhận.');
}

export const routes: Routes = {
  'GET shifts/for-register': call => {
    const offers = call.company.shiftKinds.map(kind => [kind.shift_key, offer(call, kind)] as const);
    if (call.query.type) return Object.fromEntries(offers);
    const slots = offers.flatMap(([, days]) => days);
    // Without a type the shifts are grouped by day instead of by key. Groups appear in the order
    // in which their first slot is met, so the sort is what puts the days in order.
    return Object.groupBy(
      slots.sort((one, other) => one.working_day.localeCompare(other.working_day)),
      ({ working_day }) => working_day,
    );
  },

  'GET shift/history-employee-shift': call => {
    const kind = call.company.shiftKinds.find(({ shift_key }) => shift_key === call.query.shift_key);
    return kind && offer(call, kind);
  },

  'POST shift/register-shift': call => {
    const { user_ids, user_id } = call.body;
    const slot = slotOf(call);
    // Comes before anybody is placed, so a refusal changes nothing.
    refuseConfirmed(call, slot);
    const place = (id: unknown) => {
      const member = findMember(call.company.members, String(id));
      if (!member) throw new Refusal(1, 'Không tìm thấy nhân viên.');
      return placeOn(call.company, slot, member.user_id);
    };
    // A list of users gives a list of results, a single user a single result.
    return Array.isArray(user_ids) ? user_ids.map(place) : place(user_id);
  },

  'POST shift/reject-shift': call => {
    const { shifts, members } = call.company;
    const { id, user_id } = call.body;
    const user = findMember(members, String(user_id))?.user_id;
    if (!id) refuseConfirmed(call, slotOf(call));
    // An id names one employee's shift directly; otherwise branch, shift and day have to match.
    // The user is compared in both cases, so an unknown user matches no shift and ends in a 404.
    const isMeant = id ? (shift: EmployeeShift) => shift.id === `${id}` : isIn(slotOf(call));
    const at = shifts.findIndex(shift => shift.user_id === user && isMeant(shift));
    // Needed before the splice, where -1 would remove the last shift of the company.
    if (at < 0) throw new HttpError(404);
    shifts.splice(at, 1);
  },
};
