/*
 * Gathers the figures for reports on working time. `peopleOf` picks the people of the caller's
 * shop that pass the filters in the query, `workOf` joins them with their shifts in a period, and
 * `byPerson` groups the result. Times are compared as text, which works because year, month, day
 * and time stand in that order with leading zeros.
 */
import dayjs from 'dayjs';
import type { MemberCall } from '../route';
import { shopOf } from '../shop';
import { employeeOf, profileOf } from '../staff';
import { DAY_TIME, serverTime } from './serverTime';

export const round = (value: number) => Math.round(value * 100) / 100;
/**
 * Gives 0 rather than a negative number if `to` isn't later. 90 minutes are 1.5.
 */
export const hours = (from: string, to: string) => (to > from ? dayjs(to).diff(from, 'minute') / 60 : 0);

/**
 * Takes `branch_ids[0]` and `branch_ids[1]` as well as plain `branch_ids`.
 */
const idsIn = (query: MemberCall['query'], name: string) =>
  Object.entries(query).flatMap(([key, id]) => (key.replace(/\[\d+\]$/, '') === name ? [id] : []));

/** The people whom a report is about, with what it may be filtered by. */
export function peopleOf(call: MemberCall) {
  const { company, member, query } = call;
  const shop = shopOf(call);
  const wanted = {
    branch: idsIn(query, 'branch_ids'),
    department: idsIn(query, 'department_ids'),
    position: idsIn(query, 'position_ids'),
    user: idsIn(query, 'user_ids'),
  };
  // An empty filter lets everybody through. Somebody without the unit in question fails any filter
  // on it.
  const fits = (ids: readonly string[], id?: number) => !ids.length || ids.includes(`${id}`);
  return company.members
    .filter(({ shop_id }) => shop_id === member.shop_id)
    .map(one => ({
      ...employeeOf(company, shop, one),
      birthday: profileOf(company, shop, one).birthday,
      isWoman: one.user_id % 2 === 0,
      sharesLocation: Boolean(one.setting.share_location),
    }))
    .filter(
      ({ id, branch_id, department_obj, position_obj }) =>
        fits(wanted.branch, branch_id) &&
        fits(wanted.department, department_obj?.id) &&
        fits(wanted.position, position_obj?.id) &&
        fits(wanted.user, id),
    );
}

/** What these people were to work and have worked between two days, shift by shift. */
export function workOf(call: MemberCall, from: string, to: string) {
  // The key includes the branch, so a shift counts only if it is in the branch where the person is
  // listed.
  const people = new Map(peopleOf(call).map(person => [`${person.id} ${person.branch_id}`, person]));
  const now = serverTime().format(DAY_TIME);
  return call.company.shifts
    .filter(({ working_day }) => from <= working_day && working_day <= to)
    .flatMap(({ user_id, branch_id, working_day, start_time, end_time, checkin_time, checkout_time }) => {
      const person = people.get(`${user_id} ${branch_id}`);
      if (!person) return [];
      // For a shift from 07:00 to 12:00 with clock events at 07:15 and 12:30, `planned` is 5,
      // `worked` 5.25, `late` 0.25, `early` 0 and `over` 0.5. Until the clock-out, only `planned`
      // and `late` can be above 0.
      return {
        person,
        sharesLocation: person.sharesLocation,
        day: working_day,
        isClockedIn: checkin_time !== '',
        isClockedOut: checkout_time !== '',
        isMissingIn: !checkin_time && start_time < now,
        isMissingOut: !checkout_time && end_time < now,
        planned: hours(start_time, end_time),
        worked: checkout_time ? hours(checkin_time, checkout_time) : 0,
        late: checkin_time ? hours(start_time, checkin_time) : 0,
        early: checkout_time ? hours(checkout_time, end_time) : 0,
        over: checkout_time ? hours(end_time, checkout_time) : 0,
      };
    });
}

export type Work = ReturnType<typeof workOf>[number];

/** By the id of the person. */
export function byPerson(work: readonly Work[]) {
  // Shifts keep their order within each person. Somebody without shifts has no entry.
  const own = new Map<number, Work[]>();
  for (const one of work) own.set(one.person.id, [...(own.get(one.person.id) ?? []), one]);
  return own;
}
export type Person = Work['person'];
