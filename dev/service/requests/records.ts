/*
 * Turns the flat fields of a request's form into the record that is stored and shown. `recordOf`
 * nests the bracketed names, looks up what the sent ids stand for, and then works out what the
 * type of the request needs. Later parts replace earlier ones of the same name, so computed values
 * win over sent ones. The company is only read here, never changed.
 */
import dayjs from 'dayjs';
import type { Company } from '../company';
import { findMember, personOf } from '../company/members';
import { DAY } from '../company/serverTime';
import { readSlotId } from '../company/slots';
import {
  advanceGroups,
  allowances,
  dayOffKinds,
  leaveTypes,
  overtimeTypes,
  paymentTypes,
  subTypes,
} from './choices';

export type Fields = Readonly<Record<string, unknown>>;

/** Turns the names of a form's parts, "items[0][name]", into lists of objects. */
export function nest(body: Fields): Fields {
  const root: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(body)) {
    // 'items[0][name]' becomes items, 0, name. The filter drops the empty piece after a closing
    // bracket, so 'ids[]' is stored simply as `ids`.
    const path = name.split(/[[\]]+/).filter(Boolean);
    const last = path.pop() ?? '';
    let at = root;
    for (const [depth, key] of path.entries()) {
      // The key that follows decides the container: digits make an array, anything else an object.
      // For the innermost container that key is `last`, which is no longer in `path`. A container
      // made by an earlier field is kept.
      at[key] ??= /^\d+$/.test(path[depth + 1] ?? last) ? [] : {};
      at = at[key] as Record<string, unknown>;
    }
    at[last] = value;
  }
  return root;
}

/**
 * Ids are compared as text, because a form may send '501' for 501.
 */
const byId = (rows: readonly { readonly id: number }[]) => (_: Company, id: unknown) =>
  rows.find(row => `${row.id}` === `${id}`);
const person = ({ members }: Company, id: unknown) => {
  const member = findMember(members, `${id}`);
  return member && personOf(members, member.user_id);
};
/**
 * In a time written as 'YYYY-MM-DD HH:mm:ss', these characters are 'HH:mm'.
 */
const clockOf = (time: string) => time.slice(11, 16);
/** Requests have the times of the clock apart from their dates. */
export function employeeShift({ shifts }: Company, id: unknown) {
  const shift = shifts.find(one => `${one.id}` === `${id}`);
  if (!shift) return;
  const { checkin_time, checkout_time } = shift;
  // The spread comes first, so that the times of the clock replace the full ones, which stay
  // available under the `_datetime` names.
  return {
    ...shift,
    checkin_time: clockOf(checkin_time),
    checkin_datetime: checkin_time,
    checkout_time: clockOf(checkout_time),
    checkout_datetime: checkout_time,
  };
}
/** Some only stand in the plan of the one who has them. */
const shiftKind = ({ shiftKinds, shifts }: Company, id: unknown) =>
  [...shiftKinds, ...shifts].find(({ shift_id }) => `${shift_id}` === `${id}`);

/** What a form sends as an id, and what the record has in its place. */
const references: Readonly<
  Record<string, readonly [name: string, find: (company: Company, id: unknown) => unknown]>
> = {
  from_user_id: ['from_user_obj', person],
  to_user_id: ['to_user_obj', person],
  handover_user_id: ['handover_user_obj', person],
  handover_to: ['handover_to_obj', person],
  employee_shift_id: ['employee_shift_obj', employeeShift],
  from_employee_shift_id: ['from_employee_shift_obj', employeeShift],
  to_employee_shift_id: ['to_employee_shift_obj', employeeShift],
  shift_id: ['shift_obj', shiftKind],
  payment_type_id: ['payment_type_obj', byId(paymentTypes)],
  advance_group_id: ['advance_group_obj', byId(advanceGroups)],
  overtime_type_id: ['overtime_type', byId(overtimeTypes)],
  workingday_config_id: ['workingday_config', byId(leaveTypes)],
  meal_type_id: ['meal_type_obj', byId(allowances['suat-an'] ?? [])],
  branch_overtime_id: [
    'branch_overtime_obj',
    ({ shops }, id) => shops.flatMap(({ branches }) => branches).find(branch => `${branch.id}` === `${id}`),
  ],
  shift_week_id: ['shift_week_obj', (company, id) => shiftKind(company, readSlotId(id).shift_id)],
  sub_request_type_id: [
    'sub_request_type_obj',
    (_, id) => {
      const found = Object.values(subTypes)
        .flat()
        .find(type => `${type.id}` === `${id}`);
      return found && { ...found, name: found.label };
    },
  ],
};

interface Line {
  readonly amount?: unknown;
  readonly price?: unknown;
}
/**
 * A line without an amount counts once: 2 × 50000 and a single 30000 give 130000. Without lines
 * the sum is 0.
 */
const sum = (lines: unknown) =>
  ((lines ?? []) as readonly Line[]).reduce(
    (total, { amount = 1, price }) => total + Number(amount) * Number(price),
    0,
  );

/**
 * Anything but an array counts as no ids.
 */
const listOf = (ids: unknown) => (Array.isArray(ids) ? ids : []);

/** What has to be worked out, by the type of the request. */
const details: Readonly<Record<string, (body: Fields, company: Company) => Fields>> = {
  'employee-shift': ({ checkin_time, checkout_time }) => ({
    checkin_datetime: checkin_time,
    checkout_datetime: checkout_time,
    checkin_time: clockOf(`${checkin_time}`),
    checkout_time: clockOf(`${checkout_time}`),
  }),
  meal: ({ from_date }) => ({ date: from_date }),
  payment: ({ payment_type_id }, company) => ({ payment_type: byId(paymentTypes)(company, payment_type_id) }),
  purchase: ({ payment_type_id }, company) => ({
    payment_type: byId(paymentTypes)(company, payment_type_id),
  }),
  'general-request-form': ({ detail_items }) => ({ total_money: sum(detail_items) }),
  'advance-reimbursement': ({ detail_items }) => ({ total_money: sum(detail_items) }),
  overtime: ({ start_time, end_time, rest_start_time, rest_end_time }) => {
    // Without a break, both of its times are unreadable and their difference is NaN, which counts
    // as 0 minutes.
    const minutes = (from: unknown, to: unknown) => dayjs(`${to}`).diff(`${from}`, 'minute') || 0;
    const worked = minutes(start_time, end_time) - minutes(rest_start_time, rest_end_time);
    // Hours are rounded to two decimals: 140 minutes less a break of 30 are 110, which gives 1.83.
    return { overtime_hour: Math.round((worked / 60) * 100) / 100 };
  },
  onleave: ({ from_date, to_date, type: sent, start_time, end_time }, company) => {
    // With its approvers, leave for one day is sent with this type.
    const type = sent === 'onleave' ? 0 : Number(sent);
    const kind = dayOffKinds.find(({ value }) => value === type);
    // Several days include both ends: Monday to Wednesday differ by 2 and count as 3. The other
    // types take their number from `dayOffKinds`, such as 0.25 for type 3, and both of their times
    // fall on `from_date`.
    return {
      onleave_type: type,
      total_day: type === 1 ? dayjs(`${to_date}`).diff(`${from_date}`, 'day') + 1 : kind?.number_day,
      from_time: start_time,
      to_time: end_time,
      start_datetime: start_time && `${from_date} ${start_time}:00`,
      end_datetime: end_time && `${from_date} ${end_time}:00`,
      timezone: company.shifts[0]?.timezone,
    };
  },
};

/**
 * Stands in for the details by type whenever a form has sent a `parent_alias`. The name is
 * searched under all parents, which works because no two allowances share an id.
 */
const allowance = ({ allowance_id, allowance_day, reason_content }: Fields): Fields => ({
  allowance_day: allowance_day && `${allowance_day} 00:00:00`,
  allowance_name: Object.values(allowances)
    .flat()
    .find(({ id }) => `${id}` === `${allowance_id}`)?.name,
  reason: reason_content,
});

/** What lists and pages read of a request, from what its form has sent. */
export function recordOf(company: Company, type: string, sent: Fields): Fields {
  const body = nest(sent);
  // A field that is missing, or an id that matches nothing, adds no entry at all.
  const found = Object.entries(references).flatMap(([name, [as, find]]) => {
    const value = body[name] ? find(company, body[name]) : undefined;
    return value ? [[as, value]] : [];
  });
  // An id may belong to a planned shift or to a kind of shift, and the planned one is preferred.
  // Ids that match neither are filtered out below.
  const shifts = listOf(body.employee_shift_ids ?? body.shift_ids).map(
    id => employeeShift(company, id) ?? shiftKind(company, id),
  );
  // The order matters: a corrected shift sends a full `checkin_time`, which the details must
  // replace with the time of the clock. A type without details adds nothing.
  return {
    ...body,
    ...(shifts.length ? { shifts: shifts.filter(Boolean) } : {}),
    ...Object.fromEntries(found),
    ...(body.parent_alias ? allowance(body) : details[type]?.(body, company)),
  };
}

/**
 * Relies on the pattern `DAY` being as long as the dates it writes.
 */
export const dayOf = (time: string) => time.slice(0, DAY.length);
