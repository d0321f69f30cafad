/*
 * Lets a member clock others in and out: a whole kind of shift at once, a single shift, or the
 * person whose code was scanned. Each of these writes goes through change, which replaces the
 * shift in company.shifts and keeps the helper records and clock entries in step with it. Lists
 * are built from company data at each call, so the answer to a bulk change already shows the new
 * times. Sharing of locations is a separate, read-only list.
 */
import type { EmployeeShift } from '../company';
import { helpersOf, helpKey } from '../company/clockRecords';
import { findMember } from '../company/members';
import { DAY, DAY_TIME, serverTime } from '../company/serverTime';
import { shiftPath } from '../company/shiftPath';
import { clockStatus } from '../company/shifts';
import { pagedList } from '../pages';
import { Refusal } from '../reply';
import type { MemberCall, Routes } from '../route';
import { isWanted } from '../staff';
import { shiftsOfToday } from '../today';

type Event = 'checkin' | 'checkout';
type Wanted = Readonly<Record<string, unknown>>;

const now = () => serverTime().format(DAY_TIME);

/** Changes the times of a shift, which all other calls then show. */
function change({ company, member }: MemberCall, id: unknown, times: Partial<EmployeeShift>) {
  // Ids are compared as text, since a request may bring a number or a string.
  const at = company.shifts.findIndex(shift => shift.id === `${id}`);
  const shift = company.shifts[at];
  if (!shift) throw new Refusal(400, 'Không tìm thấy ca này.');
  company.shifts[at] = { ...shift, ...times };
  const helpers = helpersOf(company);
  for (const [event, type] of [
    ['checkin', 'clock_in'],
    ['checkout', 'clock_out'],
  ] as const) {
    // There are three cases: undefined leaves the event alone, a time records the caller as
    // helper, and the empty text undoes the event. With { checkin_time: '' } the helper of the
    // check-in goes and the clock_in entries are marked, while the checkout stays as it was.
    const time = times[`${event}_time`];
    if (time) helpers.set(helpKey(id, event), member.user_id);
    if (time !== '') continue;
    helpers.delete(helpKey(id, event));
    // Entries are marked rather than taken out, so the array keeps its length and positions while
    // it is being walked.
    company.clocks.forEach((clock, place) => {
      if (clock.employee_shift_id === shift.id && clock.clock_type === type)
        company.clocks[place] = { ...clock, isRemoved: true };
    });
  }
  return company.shifts[at];
}

/** Who works a kind of shift today. */
function listShift(call: MemberCall, wanted: Wanted) {
  // An unknown shift_key leaves kind undefined, and then no shift that has a shift_id can match.
  const kind = call.company.shiftKinds.find(({ shift_key }) => shift_key === wanted.shift_key);
  const units = {
    region_obj: wanted.region_id,
    branch_obj: wanted.branch_id,
    department_obj: wanted.department_id,
  };
  // The employee's user_id is overwritten with that of the shift, so both parts of a row name the
  // same person.
  return shiftsOfToday(call)
    .filter(({ shift }) => shift.shift_id === kind?.shift_id)
    .filter(({ employee }) => isWanted(employee, wanted['filter[name]'], units))
    .map(({ shift, employee }) => ({ ...shift, employee: { ...employee, user_id: shift.user_id } }));
}

function pageOfShift(call: MemberCall, wanted: Wanted) {
  // All rows are kept besides the page, because the two flags speak for the whole shift and not
  // for the visible page. With no rows at all, both flags are true, as every holds for an empty
  // list.
  const rows = listShift(call, wanted);
  // The page comes from the query even when the filters came from a body.
  const { items, meta } = pagedList(rows, call.query);
  return {
    items,
    meta: {
      ...meta,
      is_all_checkin: rows.every(({ checkin_time }) => checkin_time),
      is_all_checkout: rows.every(({ checkout_time }) => checkout_time),
    },
  };
}

function listSharing({ company }: MemberCall) {
  return company.shifts
    .filter(shift => clockStatus(shift) === 'clock_out')
    .flatMap(shift => {
      const one = company.members.find(({ user_id }) => user_id === shift.user_id);
      const employee = { id: shift.user_id, name: one?.name };
      // An empty list makes flatMap drop the shift, which leaves out people who do not share their
      // location and those no longer found among the members.
      return one?.setting.share_location
        ? [{ id: shift.id, employee, locations: shiftPath(shift).reverse() }]
        : [];
    });
}

export const routes: Routes = {
  'GET employee/on-working': call =>
    call.query.share_location ? listSharing(call) : pageOfShift(call, call.query),

  'POST employee/on-working': call => {
    const { body } = call;
    const event: Event = body.is_help_checkin_all_shift ? 'checkin' : 'checkout';
    const field = `${event}_time` as const;
    const isRemoval = body.help_type === 'uncheck';
    // Helping fills in missing times only, so a time that somebody clocked earlier is not
    // overwritten; removal clears the field on each listed shift. The list is complete before the
    // first change, so changes do not disturb the loop.
    for (const shift of listShift(call, body))
      if (isRemoval || !shift[field]) change(call, shift.id, { [field]: isRemoval ? '' : now() });
    return pageOfShift(call, body);
  },

  'POST shift/check-in-out-shift': call => {
    const { body } = call;
    // Empty fields are left out on purpose: passed on as '', they would make change undo the
    // event. Undoing has its own route.
    const times = (['checkin_time', 'checkout_time'] as const).flatMap(field =>
      body[field] ? [[field, body[field]]] : [],
    );
    return change(call, body.id, Object.fromEntries(times));
  },

  'POST shift/uncheckin-uncheckout-shift': call =>
    change(call, call.body.id, { [`${call.body.type}_time`]: '' }),

  'POST shift/admin-clock-in-out-by-qrcode': call => {
    const { company, body } = call;
    const member = findMember(company.members, String(body.qrcode).replace('hoxly-user-', ''));
    const today = serverTime().format(DAY);
    const shift = company.shifts.find(
      one =>
        one.user_id === member?.user_id &&
        one.working_day === today &&
        `${one.shift_id}` === `${body.shift_id}`,
    );
    // One refusal covers both an unknown code and a person without this shift today. The check
    // also narrows both values for the lines below.
    if (!member || !shift) throw new Refusal(400, 'Nhân viên này không có ca.');
    // The first scan checks in and later ones check out, each replacing the checkout time before
    // it.
    const event: Event = shift.checkin_time ? 'checkout' : 'checkin';
    change(call, shift.id, { [`${event}_time`]: now() });
    return { user: { name: member.name }, shift: { name: shift.name } };
  },
};
