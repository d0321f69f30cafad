import type { Company, EmployeeShift } from '../company';
import { elementOf, elements } from '../company/elements';
import { personOf } from '../company/members';
import { createPart } from '../company/part';
import { SERVER_ZONE } from '../company/serverTime';
import { employeeShift, planOn, type ShiftKind } from '../company/shifts';
import { daysOfWeek, isIn, readSlotId, type Slot, slotId } from '../company/slots';
import { Refusal } from '../reply';
import type { Call, MemberCall, Routes } from '../route';

/** The shifts whose staff has been confirmed, by branch and week. */
const confirmationsOf = createPart(() => new Set<string>());
const confirmation = (branch_id: unknown, shift_key: unknown, week: unknown) =>
  `${branch_id} ${shift_key} ${week}`;

/** The shift on each day of the requested week. */
function offer({ company, member, query }: MemberCall, kind: ShiftKind) {
  const { week_of_year = '', year = '' } = query;
  const branch_id = Number(query.branch_id || member.branch_id);
  const isConfirmed = confirmationsOf(company).has(confirmation(branch_id, kind.shift_key, week_of_year));
  return daysOfWeek(week_of_year, year).map(working_day => {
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
      timezone: SERVER_ZONE,
      shift_type: 'register',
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

function placeOn({ shifts, shiftKinds }: Company, slot: Slot, user_id: number) {
  const kind = shiftKinds.find(({ shift_id }) => shift_id === slot.shift_id);
  if (!kind || shifts.some(shift => isIn(slot)(shift) && shift.user_id === user_id))
    throw new Refusal(1, 'Nhân viên đã có ca này.');
  const id = Number(shifts.at(-1)?.id) + 1;
  shifts.push(employeeShift({ user_id, branch_id: slot.branch_id }, planOn(slot.working_day, kind), id));
  return { id, user_id };
}

function readKind({ body }: Call, shift_id: number): ShiftKind {
  const { name, shift_key, ...times } = body.shift as Record<string, unknown>;
  const minutes = (end: string) =>
    60 * Number(elementOf('hour_working', times[`${end}_hour_id`])?.value ?? 0) +
    Number(elementOf('minute_working', times[`${end}_minute_id`])?.value ?? 0);
  return {
    shift_id,
    shift_key: String(shift_key),
    name: String(name),
    from: minutes('start'),
    to: minutes('end'),
  };
}

const assignment = ({ shift_id, name, shift_key }: ShiftKind) => ({
  id: shift_id,
  title: name,
  shift: { id: shift_id, name, shift_key },
});

export { elements };

export const routes: Routes = {
  'GET shifts/for-register': call => {
    const offers = call.company.shiftKinds.map(kind => [kind.shift_key, offer(call, kind)] as const);
    if (call.query.type) return Object.fromEntries(offers);
    const slots = offers.flatMap(([, days]) => days);
    return Object.fromEntries(
      slots.map(({ working_day }) => [working_day, slots.filter(slot => slot.working_day === working_day)]),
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
    const place = (id: unknown) => placeOn(call.company, slotOf(call), Number(id));
    return Array.isArray(user_ids) ? user_ids.map(place) : place(user_id);
  },

  'POST shift/reject-shift': call => {
    const { shifts } = call.company;
    const { id, user_id } = call.body;
    const isMeant = id ? (shift: EmployeeShift) => shift.id === `${id}` : isIn(slotOf(call));
    const at = shifts.findIndex(shift => `${shift.user_id}` === `${user_id}` && isMeant(shift));
    if (at < 0) throw new Refusal(1, 'Nhân viên không có ca này.');
    shifts.splice(at, 1);
  },

  'POST shift/create-shift-and-assign-shift': call => {
    const { shiftKinds } = call.company;
    const kind = readKind(call, Math.max(...shiftKinds.map(({ shift_id }) => shift_id)) + 1);
    shiftKinds.push(kind);
    return assignment(kind);
  },

  'POST shift/update-shift-assignment-with-shift': call => {
    const { shiftKinds } = call.company;
    const { id } = call.body.shift as { id: number };
    const at = shiftKinds.findIndex(({ shift_id }) => shift_id === id);
    if (at < 0) throw new Refusal(1, 'Ca này không còn nữa.');
    const kind = readKind(call, id);
    shiftKinds[at] = kind;
    return assignment(kind);
  },
};
