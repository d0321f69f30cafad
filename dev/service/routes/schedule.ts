import dayjs from 'dayjs';
import type { EmployeeShift } from '../company';
import { findMember, personOf } from '../company/members';
import { createPart } from '../company/part';
import { serverTime } from '../company/serverTime';
import { isOffered, planOn, type ShiftKind } from '../company/shifts';
import { daysOfWeek, isIn, placeOn, readSlotId, type Slot, slotId } from '../company/slots';
import { HttpError, Refusal } from '../reply';
import type { Call, MemberCall, Routes } from '../route';

const confirmation = (branch_id: unknown, shift_key: unknown, week: unknown) =>
  `${branch_id} ${shift_key} ${week}`;

/** The shifts whose staff has been confirmed, by branch and week. At first, next week's evenings in Thủ Đức are. */
const confirmationsOf = createPart(
  () => new Set([confirmation(12, 'CA_TOI', serverTime().add(1, 'week').isoWeek())]),
);
/** The shift on each day of the requested week. */
function offer({ company, member, query }: MemberCall, kind: ShiftKind) {
  const { week_of_year = '', year = '' } = query;
  const branch_id = Number(query.branch_id || member.branch_id);
  const isConfirmed = confirmationsOf(company).has(confirmation(branch_id, kind.shift_key, week_of_year));
  const days = daysOfWeek(week_of_year, year).filter(day => isOffered(kind, day, branch_id));
  return days.map(working_day => {
    const slot = { branch_id, shift_id: kind.shift_id, working_day };
    const staff = company.shifts.filter(isIn(slot)).map(({ id, user_id }) => ({
      ...personOf(company.members, user_id),
      id,
      user_id,
    }));
    return {
      ...slot,
      ...planOn(working_day, kind),
      id: slotId(slot),
      shift_type: kind.isStandard ? 'standard_working' : 'register',
      is_confirm: isConfirmed ? 1 : 0,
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
  const key = company.shiftKinds.find(kind => kind.shift_id === shift_id)?.shift_key;
  const week = dayjs.utc(working_day).isoWeek();
  if (member.client_role === 'EMPLOYEE' && confirmationsOf(company).has(confirmation(branch_id, key, week)))
    throw new Refusal(1, 'Ca này đã được xác nhận.');
}

export const routes: Routes = {
  'GET shifts/for-register': call => {
    const offers = call.company.shiftKinds.map(kind => [kind.shift_key, offer(call, kind)] as const);
    if (call.query.type) return Object.fromEntries(offers);
    const slots = offers.flatMap(([, days]) => days);
    return Object.groupBy(
      slots.sort((one, other) => one.working_day.localeCompare(other.working_day)),
      ({ working_day }) => working_day,
    );
  },

  'GET shift/history-employee-shift': call => {
    const kind = call.company.shiftKinds.find(({ shift_key }) => shift_key === call.query.shift_key);
    return kind && offer(call, kind);
  },

  'POST shift/confirm-shift': ({ company, body }) => {
    const name = confirmation(body.branch_id, body.shift_key, body.week_of_year);
    if (body.is_confirm) confirmationsOf(company).add(name);
    else confirmationsOf(company).delete(name);
  },

  'POST shift/register-shift': call => {
    const { user_ids, user_id } = call.body;
    const slot = slotOf(call);
    refuseConfirmed(call, slot);
    const place = (id: unknown) => {
      const member = findMember(call.company.members, String(id));
      if (!member) throw new Refusal(1, 'Không tìm thấy nhân viên.');
      return placeOn(call.company, slot, member.user_id);
    };
    return Array.isArray(user_ids) ? user_ids.map(place) : place(user_id);
  },

  'POST shift/reject-shift': call => {
    const { shifts, members } = call.company;
    const { id, user_id } = call.body;
    const user = findMember(members, String(user_id))?.user_id;
    if (!id) refuseConfirmed(call, slotOf(call));
    const isMeant = id ? (shift: EmployeeShift) => shift.id === `${id}` : isIn(slotOf(call));
    const at = shifts.findIndex(shift => shift.user_id === user && isMeant(shift));
    if (at < 0) throw new HttpError(404);
    shifts.splice(at, 1);
  },
};
