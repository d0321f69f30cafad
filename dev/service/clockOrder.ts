import type { EmployeeShift } from './company';
import { helpersOf, helpKey } from './company/clockRecords';
import type { ClockRecord } from './company/clocks';
import type { MemberCall } from './route';

const byTime = (one: ClockRecord, other: ClockRecord) => one.time.localeCompare(other.time);

/** Whether the user had already gone on by themselves when the service closed their shift, but offline. */
function isMistaken({ closing, time }: ClockRecord, clocks: readonly ClockRecord[]) {
  const next = closing && clocks.filter(clock => clock.late && clock.time > closing.since).sort(byTime)[0];
  return !!next && (next.time < time || (next.clock_type === 'clock_out' && next.time < closing.at));
}

/** One user's events by their time, because those made offline come late. */
export const putInOrder = (clocks: readonly ClockRecord[]) =>
  clocks.filter(clock => !clock.isRemoved && !isMistaken(clock, clocks)).sort(byTime);

export const clocksOf = ({ company, member }: MemberCall) =>
  putInOrder(
    company.clocks.filter(({ user_id, shop_id }) => user_id === member.user_id && shop_id === member.shop_id),
  );

/** The shift that began before the company's first clock event, and that this one may end. */
const findFormer = ({ company, member }: MemberCall, { time, employee_shift_id }: ClockRecord) =>
  company.shifts.find(
    ({ id, user_id, branch_id, checkin_time, checkout_time }) =>
      user_id === member.user_id &&
      branch_id === member.branch_id &&
      checkin_time &&
      checkin_time < time &&
      (!checkout_time || id === employee_shift_id),
  );

/** What an event doesn't say follows from the one before it: it is the opposite, and ends the same shift. */
function complete(call: MemberCall, clock: ClockRecord, last?: ClockRecord): ClockRecord {
  if (!clock.late) return clock;
  const former = last ? undefined : findFormer(call, clock);
  const isOpen = last ? last.clock_type === 'clock_in' : !!former;
  const clock_type = clock.late.clock_type ?? (isOpen ? 'clock_out' : 'clock_in');
  const ended = isOpen && clock_type === 'clock_out' ? (last?.employee_shift_id ?? former?.id) : undefined;
  return { ...clock, clock_type, employee_shift_id: clock.late.shiftId ?? ended ?? 'on_call' };
}

/** What a manager has entered stands, whatever comes late. */
function withTimes(
  { company }: MemberCall,
  shift: EmployeeShift,
  clocks: readonly ClockRecord[],
): EmployeeShift {
  const isCorrected = (event: 'checkin' | 'checkout') => helpersOf(company).has(helpKey(shift.id, event));
  const own = clocks.filter(({ employee_shift_id }) => employee_shift_id === shift.id);
  const timeOf = (type: ClockRecord['clock_type'], at: number) =>
    own.filter(({ clock_type }) => clock_type === type).at(at)?.time;
  return {
    ...shift,
    checkin_time: (!isCorrected('checkin') && timeOf('clock_in', 0)) || shift.checkin_time,
    checkout_time: isCorrected('checkout') ? shift.checkout_time : (timeOf('clock_out', -1) ?? ''),
  };
}

/** Puts the user's events in order again after one has come late, and tells the shifts. */
export function arrange(call: MemberCall) {
  const { clocks, shifts } = call.company;
  const arranged: ClockRecord[] = [];
  const touched = new Set<string>();
  const latest = clocks.at(-1);
  for (const clock of clocksOf(call)) {
    const completed = complete(call, clock, arranged.at(-1));
    const isNew = clock === latest;
    // Managers may have corrected the times of all others.
    if (isNew || completed.employee_shift_id !== clock.employee_shift_id)
      touched.add(clock.employee_shift_id).add(completed.employee_shift_id);
    clocks[clocks.indexOf(clock)] = completed;
    arranged.push(completed);
  }
  shifts.forEach((shift, at) => {
    if (touched.has(shift.id)) shifts[at] = withTimes(call, shift, arranged);
  });
}
