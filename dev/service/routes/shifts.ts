/*
 * Lists the shifts to choose from and the shifts that one employee has between two dates or on
 * given days. On request it fills the days without a planned shift with suggestions, which have
 * the same form as planned shifts but are marked as recommended and are not stored.
 */
import type { Company } from '../company';
import { findMember, type Member } from '../company/members';
import { DAY, serverTime } from '../company/serverTime';
import { clockStatus, employeeShift, isOffered, planOn } from '../company/shifts';
import { daysBetween, slotId } from '../company/slots';
import type { Routes } from '../route';

const daysAhead: Readonly<Record<string, number>> = { today: 0, tomorrow: 1 };
/**
 * Turns 'today' and 'tomorrow' into dates by the server's clock and leaves other text as it is.
 */
const day = (name: string) =>
  name in daysAhead
    ? serverTime()
        .add(daysAhead[name] ?? 0, 'day')
        .format(DAY)
    : name;

/** What somebody might work on days for which nothing is planned. */
const suggestOn = ({ shiftKinds }: Company, member: Member, days: readonly string[]) =>
  days.flatMap(working_day =>
    shiftKinds
      .filter(kind => isOffered(kind, working_day, member.branch_id))
      .map(kind => {
        // No employee's shift exists yet, so the suggestion carries the id of its slot.
        const id = slotId({ ...kind, branch_id: member.branch_id, working_day });
        return { ...employeeShift(member, planOn(working_day, kind), id), is_recommended: 1 };
      }),
  );

export const routes: Routes = {
  /** Keyed by the code of the shift. Each code has a list, because several branches may use it. */
  'GET shift/list-shift': ({ company, member, query: { type, working_day = '', branch_id } }) => {
    // For registering, the id must name branch, shift and day together, so it is a slot's id. The
    // other answer shows today's plan under the plain id of the shift.
    if (type === 'register_shift')
      return company.shiftKinds.map(({ shift_id, name }) => ({
        id: slotId({ branch_id: Number(branch_id) || member.branch_id, shift_id, working_day }),
        name,
      }));
    return Object.fromEntries(
      company.shiftKinds.map(kind => [
        kind.shift_key,
        [
          {
            ...planOn(day('today'), kind),
            id: kind.shift_id,
            shift_key: kind.shift_key,
          },
        ],
      ]),
    );
  },

  'GET shift/list-employee-shift': ({ company, query }) => {
    const { user_id, branch_id, working_day, from_date, to_date, is_suggest_shifts } = query;
    const member = findMember(company.members, user_id);
    // Several days may come in one value: 'today,tomorrow' becomes two dates.
    const days = working_day?.split(',').map(day);
    // Cuts off a time of day, so that the comparison below sees just the date.
    const first = from_date?.slice(0, DAY.length) ?? '';
    // Listed days take the place of the range. Without an end the range is the first day alone.
    const isAsked = (date: string) =>
      days ? days.includes(date) : first <= date && date <= (to_date ?? first);
    // An unknown user matches no shift, and the answer is then an empty list.
    const planned = company.shifts.filter(
      shift =>
        shift.user_id === member?.user_id &&
        (!branch_id || `${shift.branch_id}` === branch_id) &&
        isAsked(shift.working_day),
    );
    // One planned shift is enough to keep suggestions off that day.
    const free = daysBetween(first, to_date ?? first).filter(
      date => !planned.some(shift => shift.working_day === date),
    );
    const suggested = member && is_suggest_shifts ? suggestOn(company, member, free) : [];
    // The clock status is worked out for each answer, for suggestions as well as for planned
    // shifts.
    return [...planned, ...suggested].map(shift => ({ ...shift, clock_status: clockStatus(shift) }));
  },
};
