import { readServerTime } from '@/services/dates';
import type { ClockStatus, EmployeeShift } from '@/state';
import { getOpenShift } from './openShift';
import type { Entry } from './rules';

const [MINUTE, HOUR] = [60_000, 3_600_000];

/** What this phone knows of somebody's work. */
export interface Known {
  /** As the service has last told it, or as it follows from a clock made offline. */
  readonly status?: ClockStatus;
  readonly settings?: ClockStatus['clock_setting'];
  /** What they have clocked with this phone, the newest first. */
  readonly entries: readonly Entry[];
}

/** What becomes of somebody's positions. */
export type Following =
  /** They are kept and sent, as those of this shift. */
  | { readonly is: 'on'; readonly shift: EmployeeShift }
  /** None is kept, but that may be over in a moment. */
  | { readonly is: 'paused' }
  /** Only those from before the end are still sent. It is 0 if nobody knows when that was. */
  | { readonly is: 'off'; readonly end: number; readonly clockOut?: Entry };

/** With this phone, unless they have clocked in since then, here or elsewhere. */
function findClockOut(entries: readonly Entry[], { timekeeper_log: log }: ClockStatus) {
  // Whatever becomes of a clock-out, they have told the app that they leave.
  const last = entries.find(({ status, state }) => status === 'clock_out' || /waiting|recorded/.test(state));
  if (last?.status !== 'clock_out') return;
  const isBack =
    log?.clock_type === 'clock_in' &&
    String(log.id) !== String(last.last?.id) &&
    !!log.time &&
    readServerTime(log.time).valueOf() > last.at;
  return isBack ? undefined : last;
}

/**
 * Before a clock-out is first sent, there are questions to answer, and people may stay. It has no data until then. Who
 * doesn't answer for longer has put the phone away.
 */
const isBeingMade = ({ state, data, at }: Entry, now: number) =>
  state === 'noted' && !data && Math.abs(now - at) < 15 * MINUTE;

/** People forget to clock out, and are at home since long. */
const isForgotten = ({ need_system_auto_clockout, timekeeper_log: log }: ClockStatus, now: number) =>
  !!need_system_auto_clockout || (!!log?.time && now > readServerTime(log.time).valueOf() + 18 * HOUR);

/**
 * Whether somebody is followed: only during a shift in which their workplace wants that, and never after they have told
 * the app that they leave, be that on its way, waiting, failed or refused.
 */
export function decideFollowing({ status, settings, entries }: Known, now: number): Following {
  if (!status) return { is: 'paused' };
  const clockOut = findClockOut(entries, status);
  if (clockOut)
    return isBeingMade(clockOut, now) ? { is: 'paused' } : { is: 'off', end: clockOut.at, clockOut };
  const shift = getOpenShift(status);
  if (shift && settings?.is_location_tracking && !isForgotten(status, now)) return { is: 'on', shift };
  const { timekeeper_log: log } = status;
  const isClosed = log?.clock_type === 'clock_out' && log.time;
  return { is: 'off', end: isClosed ? readServerTime(log.time).valueOf() : 0 };
}
