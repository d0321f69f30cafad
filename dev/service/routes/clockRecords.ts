import { clockRecordOf, events } from '../company/clockRecords';
import { findMember } from '../company/members';
import { createPart } from '../company/part';
import { DAY_TIME, serverTime } from '../company/serverTime';
import { clockStatus } from '../company/shifts';
import { pagedList } from '../pages';
import { Refusal } from '../reply';
import type { MemberCall, Routes } from '../route';
import { shopOf } from '../shop';
import { employeeOf } from '../staff';

interface Confirmation {
  readonly user_id: number;
  readonly approved_date: string;
  readonly start_date: unknown;
  readonly end_date: unknown;
}

const confirmationsOf = createPart((): Confirmation[] => []);

/** Employees see their own records only. */
function listRecords(call: MemberCall) {
  const { company, member, query } = call;
  const { from_date, to_date = '', user_id, department_id, branch_id } = query;
  const shop = shopOf(call);
  const wanted = member.client_role === 'EMPLOYEE' ? member : findMember(company.members, user_id);
  const staff = company.members
    .filter(({ shop_id }) => shop_id === shop.id)
    .filter(one => !wanted || one.user_id === wanted.user_id)
    .map(one => employeeOf(company, shop, one))
    .filter(one => !branch_id || `${one.branch_id}` === branch_id)
    .filter(one => !department_id || `${one.department_obj?.id}` === department_id);
  const known = new Set(staff.map(({ id, branch_id: branch }) => `${id} ${branch}`));
  const isWanted = (time: string) =>
    (from_date || to_date) <= time.slice(0, 10) && time.slice(0, 10) <= to_date;
  return company.shifts
    .filter(shift => known.has(`${shift.user_id} ${shift.branch_id}`))
    .flatMap(shift => events.map(event => ({ shift, event, time: shift[`${event}_time`] })))
    .filter(({ time }) => time && isWanted(time))
    .sort((one, other) => other.time.localeCompare(one.time));
}

export const routes: Routes = {
  'GET employee/get-user-qrcode': ({ member }) => `hoxly-user-${member.user_id}`,

  'POST shift/pin-shift': ({ company, member, body, fields }) => {
    const open = company.shifts.some(
      shift => shift.user_id === member.user_id && clockStatus(shift) === 'clock_out',
    );
    const images = fields.filter(([name]) => name === 'images[]');
    if (!open || (body.pin_type === 'image') !== images.length > 0)
      throw new Refusal(400, 'Không ghim được.');
  },

  'GET time-keeper/list-timekeeper-log': call => {
    const { items, meta } = pagedList(listRecords(call), call.query);
    return { items: items.map(({ shift, event }) => clockRecordOf(call.company, shift, event)), meta };
  },

  'GET employee/detail-employee': call => {
    const member = findMember(call.company.members, call.query.user_id);
    return member && employeeOf(call.company, shopOf(call), member);
  },

  'POST /timesheet/api/v1/timesheet/approve-timesheet': ({ company, member, body }) => {
    const { start_date, end_date } = body;
    const approved_date = serverTime().format(DAY_TIME);
    confirmationsOf(company).unshift({ user_id: member.user_id, approved_date, start_date, end_date });
  },
  'GET /timesheet/api/v1/timesheet/timesheet-aprroved-history': ({ company, member, query }) =>
    pagedList(
      confirmationsOf(company).filter(({ user_id }) => user_id === member.user_id),
      query,
    ),
};
