import { readServerTime } from '@/services/dates';
import type { ClockStatus, EmployeeShift, Id, TimekeeperLog } from '@/state';
import { getOpenShift } from '../clock/openShift';
import { type Entry, LONGEST_SHIFT_MS } from '../clock/rules';
import { isLeft } from '../clock/tries';
import type { Track } from './track';

/** What this phone knows of somebody's work. */
export interface Known {
  /** As the service has last told it, or as it follows from a clock made offline. */
  readonly status?: ClockStatus;
  readonly settings?: ClockStatus['clock_setting'];
  /** What they have clocked with this phone, the newest first. */
  readonly entries: readonly Entry[];
  /** The journal forgets a clock-out once people know that it has failed. This doesn't. */
  readonly track: Pick<Track, 'clockIn' | 'leftAt' | 'past'>;
}

/** What becomes of somebody's positions. */
export type Following =
  /** They are kept and sent, as those of this shift. The clock-outs in `past` don't end it. */
  | { readonly is: 'on'; readonly shift: EmployeeShift; readonly past: readonly string[] }
  /** None is kept, but that may be over in a moment. */
  | { readonly is: 'paused' }
  /** Only those from before `end` are still sent. `leftAt` is when they told this phone that they leave, or 0. */
  | { readonly is: 'off'; readonly end: number; readonly leftAt: number };

const timeOf = ({ time }: TimekeeperLog) => (time ? readServerTime(time).valueOf() : 0);

/** Before a clock-out is first sent, there are questions to answer, and people may stay. It has no data until then. */
const isBeingMade = (entry: Entry, now: number) =>
  entry.status === 'clock_out' && entry.state === 'noted' && !entry.data && !isLeft(entry, now);

/** When they last told this phone that they leave, or 0 if they have clocked in with it since. */
function findLeaving(last: Entry | undefined, leftAt = 0) {
  if (!last || last.at <= leftAt) return leftAt;
  return last.status === 'clock_out' ? last.at : 0;
}

/** Whether they have clocked in elsewhere since then. */
const isBack = (log: TimekeeperLog, clockIn: Id | undefined, leftAt: number) =>
  log.clock_type === 'clock_in' && String(log.id) !== String(clockIn) && timeOf(log) > leftAt;

/** People forget to clock out, and are at home since long. */
const isForgotten = ({ need_system_auto_clockout, timekeeper_log: log }: ClockStatus, now: number) =>
  !!need_system_auto_clockout || (!!log?.time && now > timeOf(log) + LONGEST_SHIFT_MS);

function findEnd(log: TimekeeperLog | undefined, leftAt: number, now: number) {
  const closedAt = log?.clock_type === 'clock_out' ? timeOf(log) : 0;
  if (leftAt) return closedAt ? Math.min(leftAt, closedAt) : leftAt;
  // If that is still to come, the phone's clock is late, and so are the times of its positions.
  return closedAt > now ? 0 : closedAt;
}

/**
 * Whether somebody is followed: only during a shift in which their workplace wants that, and never after they have told
 * the app that they leave, be that on its way, waiting, failed or refused.
 */
export function decideFollowing({ status, settings, entries, track }: Known, now: number): Following {
  // A clock-in counts once it is kept or recorded, a clock-out from the tap on.
  const last = entries.find(({ id, status, state }) =>
    status === 'clock_out' ? !track.past?.includes(id) : /waiting|recorded/.test(state),
  );
  if (!status?.clock_type || (last && isBeingMade(last, now))) return { is: 'paused' };
  const { timekeeper_log: log } = status;
  const told = findLeaving(last, track.leftAt);
  const leftAt = log && isBack(log, track.clockIn, told) ? 0 : told;
  const shift = getOpenShift(status);
  const isWanted = settings?.is_location_tracking && !isForgotten(status, now);
  const past = entries.filter(({ status }) => status === 'clock_out').map(({ id }) => id);
  if (shift && isWanted && !leftAt) return { is: 'on', shift, past };
  return { is: 'off', leftAt, end: findEnd(log, leftAt, now) };
}
