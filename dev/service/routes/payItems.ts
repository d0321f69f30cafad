/*
 * Keeps allowances and deductions by employee and month, and shows overtime beside them. Allowance
 * entries form one array, filled at first with three per member, which the routes change in place.
 * Overtime has no entries of its own: it is read from requests of type 'overtime' and written back
 * to their fields, so a change here shows in the request as well.
 */
import { createPart } from '../company/part';
import { serverTime } from '../company/serverTime';
import { HttpError } from '../reply';
import { recordOf } from '../requests/records';
import { findRequest, requestsOf, showRequest } from '../requests/requests';
import type { MemberCall, Routes } from '../route';

/** By the id of their kind. */
const kinds: Readonly<Record<string, readonly { id: number; allowance_name: string; amount: number }[]>> = {
  701: [
    { id: 711, allowance_name: 'Phụ cấp xăng xe đi giao hàng ngoại thành', amount: 50_000 },
    { id: 712, allowance_name: 'Phụ cấp ca đêm', amount: 120_000 },
  ],
  702: [{ id: 721, allowance_name: 'Đồng phục', amount: 180_000 }],
};

interface Entry {
  readonly id: number;
  readonly parent_id: string;
  readonly user_id: string;
  readonly allowance_name?: string;
  readonly allowance_type: string;
  readonly amount: number;
  /**
   * The one field that may change later: the update route assigns it on the stored entry.
   */
  quantity: number;
  readonly month: number;
  readonly year: number;
}

function createEntry(id: number, user_id: unknown, allowance_id: unknown, quantity: unknown): Entry {
  // The kind is found from the item within it: 721 belongs to '702' and becomes receivable, 711
  // belongs to '701' and becomes payable. The defaults let an unknown item reach the 404 below.
  const [parent_id = '', subs = []] =
    Object.entries(kinds).find(([, all]) => all.some(one => one.id === Number(allowance_id))) ?? [];
  const sub = subs.find(one => one.id === Number(allowance_id));
  if (!sub) throw new HttpError(404);
  // The entry's own id must follow the spread, or it would keep that of the item, such as 711.
  return {
    ...sub,
    id,
    parent_id,
    user_id: `${user_id}`,
    allowance_type: parent_id === '702' ? 'receivable' : 'payable',
    quantity: Number(quantity),
    month: serverTime().month() + 1,
    year: serverTime().year(),
  };
}

/**
 * Each member takes three ids in a row: the second member's 721 gets 40001 + 3 + 2 = 40006 and
 * quantity 3. Another item here needs a wider step than 3.
 */
const entriesOf = createPart(({ members }) =>
  members.flatMap(({ user_id }, at) =>
    [711, 712, 721].map((sub, index) => createEntry(40_001 + at * 3 + index, user_id, sub, index + 1)),
  ),
);

function findEntry({ company, body }: MemberCall) {
  // This is the stored object, not a copy, which is what lets the update route change it directly.
  const entry = entriesOf(company).find(({ id }) => id === Number(body.id));
  if (!entry) throw new HttpError(404);
  return entry;
}

/** Overtime is entered by managers or asked for in requests, which is the same to the service. */
const ENTRIES_OF_OVERTIME = 20_000;

/**
 * The list of an employee's allowances needs parent_id, user_id, month and year together: they are
 * compared as text, and a missing one matches no entry. The month has no leading zero there.
 */
export const routes: Routes = {
  'GET allowance/sub-list': ({ query }) => kinds[query.parent_id ?? ''] ?? [],

  'GET allowance/employee-allowance': ({ company, query }) =>
    entriesOf(company).filter(entry =>
      (['parent_id', 'user_id', 'month', 'year'] as const).every(key => `${entry[key]}` === query[key]),
    ),
  'POST allowance/add-employee-allowance': ({ company, body }) => {
    const { user_id, allowance_id, quantity, month, year } = body;
    const entries = entriesOf(company);
    // The lower limit of 40,000 makes 40001 the first id when the array is empty.
    const id = Math.max(40_000, ...entries.map(entry => entry.id)) + 1;
    // createEntry sets the current month and year, which those sent then replace.
    const entry = {
      ...createEntry(id, user_id, allowance_id, quantity),
      month: Number(month),
      year: Number(year),
    };
    entries.push(entry);
    return entry;
  },
  'POST allowance/update-employee-allowance': call =>
    Object.assign(findEntry(call), { quantity: Number(call.body.quantity) }),
  'POST allowance/delete-employee-allowance': call => {
    const entries = entriesOf(call.company);
    // findEntry throws for an unknown id, so indexOf cannot give -1 here and remove the last
    // entry.
    entries.splice(entries.indexOf(findEntry(call)), 1);
  },

  'GET allowance/list-employee-overtime': call => {
    // The month is padded to match the start of start_time, so 5 looks for the year followed by
    // -05. Without a month it becomes 00 and finds nothing.
    const { user_id, month = '', year } = call.query;
    return requestsOf(call.company)
      .filter(request => request.type === 'overtime' && `${request.user_id}` === user_id)
      .filter(({ fields }) => `${fields.start_time}`.startsWith(`${year}-${month.padStart(2, '0')}`))
      .map(request => {
        const { start_time, end_time } = request.fields;
        // The offset follows the spread to replace the request's own id: request 12 is listed as
        // 20012.
        return { ...showRequest(call, request), id: ENTRIES_OF_OVERTIME + request.id, start_time, end_time };
      });
  },
  'POST allowance/update-employee-overtime': call => {
    const { id, ...sent } = call.body;
    const request = findRequest(call, id);
    // What recordOf returns is laid over the old fields, so those it does not contain survive.
    request.fields = { ...request.fields, ...recordOf(call.company, 'overtime', sent) };
    // The answer repeats the id exactly as it was sent, in place of the request's own.
    return { ...showRequest(call, request), id };
  },
};
