import dayjs from 'dayjs';
import { arrange, clocksOf } from '../clockOrder';
import { findRefusal, refusal } from '../clockRefusals';
import type { EmployeeShift } from '../company';
import { clockRecordOf } from '../company/clockRecords';
import type { ClockRecord } from '../company/clocks';
import { DAY, DAY_TIME, fromZone, SERVER_ZONE, serverTime } from '../company/serverTime';
import { clockStatus } from '../company/shifts';
import type { MemberCall, Routes } from '../route';
import { signIns } from '../signIns';

type Clock = Pick<ClockRecord, 'clock_type' | 'time' | 'late' | 'closing'>;
type Open = Pick<EmployeeShift, 'name' | 'working_day' | 'start_time' | 'timezone'> & {
  readonly id: string;
  readonly end_time?: string;
  readonly checkin_time?: string;
};

const now = () => serverTime().format(DAY_TIME);

/** People may stay longer, or be slow to leave. */
const GRACE_HOURS = 3;
const graceEnd = (open: Open) => dayjs.utc(endOf(open)).add(GRACE_HOURS, 'hour').format(DAY_TIME);

/** Time without a scheduled shift is taken to last half a day at most. */
const endOf = ({ end_time, start_time, checkin_time = start_time }: Open) =>
  end_time && end_time > checkin_time ? end_time : dayjs.utc(checkin_time).add(12, 'hour').format(DAY_TIME);

/** Longer than anybody works. */
const LONGEST_HOURS = 18;

/** Whether somebody who makes this event next had forgotten to end that shift: who leaves late has not. */
function isForgotten(open: Open, { clock_type, time }: Pick<ClockRecord, 'clock_type' | 'time'>) {
  if (clock_type === 'clock_in') return graceEnd(open) < time;
  const since = dayjs.utc(open.checkin_time ?? open.start_time);
  return since.add(LONGEST_HOURS, 'hour').format(DAY_TIME) < time;
}

const shiftsOf = ({ company, member }: MemberCall) =>
  company.shifts.filter(
    ({ user_id, branch_id }) => user_id === member.user_id && branch_id === member.branch_id,
  );

/** Time without a scheduled shift. */
const personalShift = ({ time }: ClockRecord): Open => ({
  id: 'on_call',
  name: 'Ca cá nhân',
  working_day: time.slice(0, DAY.length),
  start_time: time,
  timezone: SERVER_ZONE,
});

/** The shift that a clock-out would end: that of the last clock-in. */
function findOpen(call: MemberCall): Open | undefined {
  const last = clocksOf(call).at(-1);
  // Leaving ends everything, also if somebody has come twice in a row.
  const left = last?.clock_type === 'clock_out' ? last.time : '';
  const scheduled = shiftsOf(call)
    .filter(shift => clockStatus(shift) === 'clock_out' && shift.checkin_time && shift.checkin_time >= left)
    .sort((one, other) => one.checkin_time.localeCompare(other.checkin_time))
    .at(-1);
  const isPersonal = last?.clock_type === 'clock_in' && last.employee_shift_id === 'on_call';
  return isPersonal && last.time > (scheduled?.checkin_time ?? '') ? personalShift(last) : scheduled;
}

/** The last clock record. Those from before the first event, and those by managers, stand in the shifts only. */
function findLast(call: MemberCall, open?: Open) {
  const log = clocksOf(call).at(-1);
  if (log) return { ...log, employee_shift: shiftsOf(call).find(({ id }) => id === log.employee_shift_id) };
  const begun = shiftsOf(call).find(({ id }) => id === open?.id);
  if (begun) return clockRecordOf(call.company, begun, 'checkin');
  const left = shiftsOf(call).filter(({ checkout_time }) => checkout_time);
  const last = left.sort((one, other) => one.checkout_time.localeCompare(other.checkout_time)).at(-1);
  return last && clockRecordOf(call.company, last, 'checkout');
}

function statusOf(call: MemberCall) {
  const today = serverTime().format(DAY);
  const open = findOpen(call);
  return {
    clock_type: open ? 'clock_out' : 'clock_in',
    current_employee_shift: open,
    employee_shifts: shiftsOf(call)
      .filter(shift => shift.working_day === today && clockStatus(shift) === 'clock_in')
      .map(shift => ({
        shift,
        clock_type: 'clock_in',
        is_end_next_day: shift.end_time.startsWith(today) ? 0 : 1,
      })),
    clock_setting: {
      clock_in_out_requirements: ['gps'],
      is_location_tracking: call.member.phone === signIns.openShift ? 1 : 0,
      distance: 50,
      debug: false,
      logLevel: 0,
    },
    timekeeper_log: findLast(call, open),
    need_system_auto_clockout: open && open.working_day < today && graceEnd(open) < now() ? 1 : 0,
  };
}

function record({ company, member, body }: MemberCall, made: Clock, shiftId = 'on_call') {
  const clock: ClockRecord = {
    ...made,
    id: 9001 + company.clocks.length,
    device: made.closing ? 'admin' : 'mobile',
    user_id: member.user_id,
    shop_id: member.shop_id,
    employee_shift_id: shiftId,
    reason: body.reason,
  };
  company.clocks.push(clock);
  const at = company.shifts.findIndex(({ id }) => id === shiftId);
  const shift = company.shifts[at];
  const field = made.clock_type === 'clock_in' ? 'checkin_time' : 'checkout_time';
  if (shift) company.shifts[at] = { ...shift, [field]: made.time };
  return clock;
}

const shiftIn = ({ body }: MemberCall) => {
  const id = body.employee_shift_id ?? body.shift_week_id ?? body.id;
  return id === undefined ? undefined : String(id);
};

/** Ends a shift as planned. A clock-out that was made in time, and comes late, replaces that. */
const close = (call: MemberCall, open: Open) =>
  record(
    call,
    {
      clock_type: 'clock_out',
      time: endOf(open),
      closing: { since: open.checkin_time ?? open.start_time, at: graceEnd(open) },
    },
    open.id,
  );

/** After an event has come late: closes the shift before it if that was forgotten, and any that would last too long. */
function closeForgotten(call: MemberCall) {
  if (call.company.isPatient) return;
  const clocks = clocksOf(call);
  const latest = call.company.clocks.at(-1);
  const left = clocks.flatMap((clock, at) => {
    const next = clocks[at + 1];
    const shift = shiftsOf(call).find(({ id }) => id === clock.employee_shift_id);
    const open = shift ? { ...shift, checkin_time: clock.time } : personalShift(clock);
    const isEnd = next?.clock_type === 'clock_out' ? !next.closing : next === latest;
    return clock.clock_type === 'clock_in' && next && isEnd && isForgotten(open, next) ? [open] : [];
  });
  for (const open of left) close(call, open);
  if (left.length) arrange(call);
}

const isDeleted = (shifts: MemberCall['company']['shifts'], shiftId = 'on_call') =>
  shiftId !== 'on_call' && !shifts.some(({ id }) => id === shiftId);
const refuseDeleted = ({ say }: MemberCall) => refusal(say('Ca làm này không còn nữa.'));

/** Nobody can clock in or out twice in a row. */
function clockNow(call: MemberCall, clock_type: ClockRecord['clock_type']) {
  const earlier = findOpen(call);
  if (earlier && !call.company.isPatient && isForgotten(earlier, { clock_type, time: now() }))
    close(call, earlier);
  const open = findOpen(call);
  if (clock_type === 'clock_in' && open) return refusal(call.say('Bạn đã vào ca rồi.'));
  if (clock_type === 'clock_out' && !open) return refusal(call.say('Bạn đã ra ca rồi.'));
  const shiftId = shiftIn(call) ?? open?.id;
  if (isDeleted(shiftsOf(call), shiftId)) return refuseDeleted(call);
  const shift = shiftsOf(call).find(({ id }) => id === shiftId);
  if (clock_type === 'clock_in' && shift?.checkout_time) return refusal(call.say('Bạn đã ra ca rồi.'));
  const lack = findRefusal(call);
  if (lack) return lack;
  return record(call, { clock_type, time: now() }, shiftId);
}

const checkNow = (clock_type: ClockRecord['clock_type']) => (call: MemberCall) => {
  const answer = clockNow(call, clock_type);
  return 'error_code' in answer ? answer : [answer];
};

export const routes: Routes = {
  'GET shift/status-clock-in-out-shift': statusOf,

  'POST shift/auto-clock-out-on-next-day': call => {
    const open = findOpen(call);
    const { need_system_auto_clockout, timekeeper_log: last } = statusOf(call);
    // Something else may have happened since the app has read the status.
    const isKnown = String(last?.id) === String(call.body.last_timekeeper_log_id);
    if (!open || !need_system_auto_clockout || !isKnown) return null;
    return close(call, open);
  },

  'POST shift/clock-in-out-shift': call => {
    const answer = clockNow(call, call.body.clock_type === 'clock_out' ? 'clock_out' : 'clock_in');
    if ('error_code' in answer) return answer;
    const { clock_type, ...status } = statusOf(call);
    return { ...status, next_clock_type: clock_type };
  },

  /** An event that was kept on the device counts with its own time, and only once even if it is sent again. */
  'POST shift/clock-in-out-shift-offline': call => {
    const sent = JSON.stringify(call.body);
    const known = call.company.clocks.find(({ late }) => late?.sent === sent);
    if (known) return known;
    if (isDeleted(call.company.shifts, shiftIn(call))) return refuseDeleted(call);
    const time = fromZone(String(call.body.time), call.timezone).format(DAY_TIME);
    const given = call.body.clock_type;
    const clock_type = given === 'clock_in' || given === 'clock_out' ? given : undefined;
    const { id } = record(call, {
      clock_type: clock_type ?? 'clock_in',
      time,
      late: { sent, clock_type, shiftId: shiftIn(call) },
    });
    arrange(call);
    closeForgotten(call);
    return call.company.clocks.find(clock => clock.id === id);
  },

  'POST shift/check-in-shift': checkNow('clock_in'),
  'POST shift/check-out-shift': checkNow('clock_out'),
};
