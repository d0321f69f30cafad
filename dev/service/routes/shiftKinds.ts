/*
 * Manages the kinds of shift that a company has, all held in company.shiftKinds. Forms send times
 * as ids of hours and minutes, while a kind stores minutes since midnight: readSpan converts on
 * the way in and showSpan on the way out. Creating and updating both go through readKind, and
 * assignment shapes what the client sees. A new kind also completes a setup step and gets its
 * first day planned.
 */
import { elementAt, elementOf, elements } from '../company/elements';
import { planFirstDay } from '../company/foundings';
import { SERVER_ZONE } from '../company/serverTime';
import { isOffered, type ShiftKind, type Span } from '../company/shifts';
import { pageOf } from '../pages';
import { Envelope, HttpError, Refusal } from '../reply';
import type { MemberCall, Routes } from '../route';
import { completeStep, shopOf } from '../shop';

/** Times travel as the ids of an hour and a minute. */
function readSpan(times: Readonly<Record<string, unknown>>): Span {
  // An hour of 8 and a minute of 30 give 60 * 8 + 30 = 510. An unknown or missing id counts as 0.
  // The prefix picks the fields, so 'start' reads start_hour_id and start_minute_id.
  const minutes = (end: string) =>
    60 * Number(elementOf('hour_working', times[`${end}_hour_id`])?.value ?? 0) +
    Number(elementOf('minute_working', times[`${end}_minute_id`])?.value ?? 0);
  return { from: minutes('start'), to: minutes('end') };
}

/**
 * The reverse of readSpan: 510 is split into hour 8 and minute 30.
 */
const showSpan = ({ from, to }: Span) => ({
  start_hour_obj: elementAt('hour_working', Math.floor(from / 60)),
  start_minute_obj: elementAt('minute_working', from % 60),
  end_hour_obj: elementAt('hour_working', Math.floor(to / 60)),
  end_minute_obj: elementAt('minute_working', to % 60),
});

/** An assignment has the id of its shift. */
const assignment = (kind: ShiftKind) => ({
  id: kind.shift_id,
  title: kind.name,
  shift: {
    ...showSpan(kind),
    id: kind.shift_id,
    name: kind.name,
    shift_key: kind.shift_key,
    timezone: kind.timezone ?? SERVER_ZONE,
    coefficient: 1,
    is_overtime_shift: false,
    break_times: (kind.breaks ?? []).map(({ type, ...span }) => ({ type, ...showSpan(span) })),
  },
});

/**
 * A kind without branch_ids applies to all branches of the shop, because undefined is not false.
 * An empty list applies to none.
 */
const branchesOf = (call: MemberCall, { branch_ids }: ShiftKind) =>
  shopOf(call)
    .branches.filter(({ id }) => branch_ids?.includes(id) !== false)
    .map(({ id, name }) => ({ value: id, label: name }));

/**
 * A kind limited to branches belongs to the shop when they share at least one.
 */
const isOfShop = (call: MemberCall, kind: ShiftKind) => !kind.branch_ids || branchesOf(call, kind).length > 0;

function findKind({ company }: MemberCall, id: unknown) {
  // Ids arrive as text from a query or as numbers from a body, so both sides are compared as text.
  const kind = company.shiftKinds.find(({ shift_id }) => `${shift_id}` === `${id}`);
  if (!kind) throw new HttpError(404);
  return kind;
}

interface SavedShift {
  /**
   * Besides the fields named in readKind it carries the hour and minute ids that readSpan looks
   * for.
   */
  readonly shift: Readonly<Record<string, unknown>> & { readonly branch_ids: readonly number[] };
  /**
   * One entry for each day of the week, stored as the weekdays of the kind.
   */
  readonly shift_assignment: { readonly assignments: readonly number[] };
  readonly break_times: readonly (Readonly<Record<string, unknown>> & { readonly type: string })[];
}

/**
 * The id comes from the caller, since a new kind needs a fresh one and an edited kind has to keep
 * its own.
 */
function readKind({ body }: MemberCall, shift_id: number): ShiftKind {
  const { shift, shift_assignment, break_times } = body as unknown as SavedShift;
  return {
    ...readSpan(shift),
    shift_id,
    shift_key: String(shift.shift_key),
    name: String(shift.name),
    timezone: String(shift.timezone),
    branch_ids: shift.branch_ids,
    weekdays: shift_assignment.assignments,
    breaks: break_times.map(rest => ({ ...readSpan(rest), type: rest.type })),
  };
}

export { elements };

export const routes: Routes = {
  'GET shift/list-shift-assignment-with-shift-v2': call => {
    const { id, working_day, branch_id } = call.query;
    const { shiftKinds } = call.company;
    // The query picks one of three answers: with a day, the kinds offered on it; with neither day
    // nor id, a page of all kinds; with an id, that kind in full. A missing branch becomes NaN and
    // falls back to the member's.
    if (working_day)
      return shiftKinds
        .filter(kind => isOffered(kind, working_day, Number(branch_id) || call.member.branch_id))
        .map(assignment);
    if (!id) return pageOf(shiftKinds.map(assignment), call.query);
    const kind = findKind(call, id);
    // A kind without weekdays is shown as applying on all seven.
    const data = {
      ...assignment(kind),
      branches: branchesOf(call, kind),
      assignments: kind.weekdays ?? [1, 1, 1, 1, 1, 1, 1],
      generate_timekeeping_type_obj: { key: 'generate_from_start_of_month' },
    };
    return new Envelope({ data });
  },

  'GET shift/list-shift-assignment-with-shift': call => {
    const { departments, positions } = shopOf(call);
    return {
      departments: departments.map(({ id, name }) => ({ id, name })),
      branches: branchesOf(call, findKind(call, call.query.id)),
      positions: positions.map(({ id, name }) => ({ value: id, label: name })),
    };
  },

  'POST shift/create-shift-and-assign-shift': call => {
    const { shiftKinds } = call.company;
    // New ids start at 101: if the highest so far is 5, the next is 101, and after that 102.
    const kind = readKind(call, Math.max(100, ...shiftKinds.map(({ shift_id }) => shift_id)) + 1);
    // A code has to be unique within the shop, but kinds limited to branches outside it may share
    // it. The check comes before the push, or the new kind would clash with itself.
    if (shiftKinds.some(other => other.shift_key === kind.shift_key && isOfShop(call, other)))
      throw new Refusal(1, 'Mã ca đã được sử dụng.');
    shiftKinds.push(kind);
    completeStep(call);
    planFirstDay(call.company, call.member, kind);
    return assignment(kind);
  },

  'POST shift/update-shift-assignment-with-shift': call => {
    const { shiftKinds } = call.company;
    const known = findKind(call, (call.body as unknown as SavedShift).shift.id);
    // The known kind is spread first so that what the form doesn't send, such as isStandard,
    // survives the edit.
    const kind = { ...known, ...readKind(call, known.shift_id) };
    // Takes the old place, so the order of the list doesn't change.
    shiftKinds[shiftKinds.indexOf(known)] = kind;
    return assignment(kind);
  },

  'POST shift/delete-shift-assignment-with-shift': call => {
    const { shiftKinds } = call.company;
    // An unknown id ends in findKind's 404, so the index is never -1 and the splice can't hit
    // another kind.
    shiftKinds.splice(shiftKinds.indexOf(findKind(call, call.body.shift_id)), 1);
  },
};
