import { readServerTime } from '@/services/dates';
import type { ClockStatus, ClockType, EmployeeShift, Id, TimekeeperLog, TimeSheetData } from '@/state';

/**
 * What can become of a clock event:
 *
 *     noted ─> sent ─> recorded      at once, while the service answers
 *       │       ├────> failed        the service doesn't have it
 *       │       ├────> unknown       it may have it, but can't say so
 *       │       └────> waiting       it doesn't have it, and there is a photo by now
 *       ├─> waiting ─> recorded      kept with its photo, and sent later with its own time
 *       └─> failed                   nobody has gone on with it
 *
 * What is refused at once is `noted` again, as a photo or a code may be missing, and what has failed can be sent again.
 * An event is forgotten as soon as people know what has become of it. Only the last one that was recorded stays: other
 * tabs may not have heard of it.
 */
export type State =
  /** Somebody has tapped. Nothing has left the device. */
  | 'noted'
  /** It has left the device, and there was no answer. It can have a photo by now. */
  | 'sent'
  /** The service has still to hear of it, or refuses it. */
  | 'waiting'
  | 'recorded'
  /** For these two, people have still to be told. */
  | 'failed'
  | 'unknown';

export interface Entry extends Omit<TimeSheetData, 'image' | 'refusal'> {
  readonly state: State;
  /** When people have first tapped or taken the photo, in milliseconds since 1970. */
  readonly at: number;
  /** The service's last clock record before this event was sent. */
  readonly last?: Pick<TimekeeperLog, 'id' | 'time' | 'clock_type'>;
  /** The answers to an event that waits, without it being taken. */
  readonly failure?: Failure;
  readonly image?: TimeSheetData['image'];
}

interface Failure {
  readonly count: number;
  readonly at: number;
  readonly words: string;
  /** Whether the service has given a reason, rather than just having trouble. */
  readonly isFinal: boolean;
}

export const MINUTE = 60_000;
export const HOUR = 60 * MINUTE;

/** Nobody works for so long: whoever has clocked in before that has forgotten to leave. */
export const LONGEST_SHIFT_MS = 18 * HOUR;

/** The clocks of phones can be set back. */
export const isWithin = (ms: number, one: number, other: number) => Math.abs(one - other) < ms;

export type Step =
  | { readonly is: 'ask for the status' }
  | { readonly is: 'settle'; readonly entry: Entry; readonly state: State }
  | { readonly is: 'close a forgotten shift'; readonly id: Id }
  | { readonly is: 'send one of'; readonly entries: readonly Entry[] }
  | { readonly is: 'rest' };

/**
 * What comes next for the events that are kept, the newest first. `status` was read since the service has taken the last
 * one; it is null if the service only answers with errors.
 */
export function decide(entries: readonly Entry[], status: ClockStatus | null | undefined, now: number): Step {
  const open = entries.find(({ state }) => state === 'sent');
  const waiting = entries.filter(entry => isWaiting(entry, now));
  if (!open && waiting.length === 0) return { is: 'rest' };
  if (status === undefined) return { is: 'ask for the status' };
  if (open) {
    const otherwise = open.image ? 'waiting' : status ? 'failed' : 'unknown';
    // Only the service's last record can tell whether it has arrived, and any other event would hide that.
    if (!status && isWithin(72 * HOUR, now, open.at)) return { is: 'rest' };
    return {
      is: 'settle',
      entry: open,
      state: status && hasArrived(open, status) ? 'recorded' : otherwise,
    };
  }
  const forgotten = status ? findForgottenBefore(waiting, status) : undefined;
  if (forgotten) return { is: 'close a forgotten shift', id: forgotten };
  return { is: 'send one of', entries: waiting };
}

/**
 * Whether people have made this event elsewhere since it was first sent, and then the opposite one: sent again, it would
 * undo that.
 */
const isOvertaken = ({ last }: Pick<Entry, 'last'>, { timekeeper_log: log }: ClockStatus) =>
  !!last && !!log && log.clock_type === last.clock_type && isNewer(log, last);

/**
 * What comes next for the event that somebody has just made, perhaps for one given `shift`. The service has told the
 * status since the last one.
 */
export function decideNow(
  made: Pick<Entry, 'status' | 'last'>,
  entries: readonly Entry[],
  status: ClockStatus,
  now: number,
  shift?: EmployeeShift,
) {
  // An earlier try has arrived after all, or another device was faster. If nothing comes next, the last record tells.
  const { clock_type: following, timekeeper_log: last } = status;
  const { status: type } = made;
  const isMade = following ? following !== type : last?.clock_type === type;
  const isMeant = !shift || String(last?.employee_shift_id ?? 'on_call') === String(shift.id);
  // Who is still in an earlier day's shift hasn't come yet.
  const isForgotten = !!findForgotten(status, { status: type, at: now });
  if (isMade && isMeant && !isForgotten) return 'done';
  if (!isMade && isOvertaken(made, status)) return 'done';
  return entries.some(entry => isWaiting(entry, now) || (entry.state === 'sent' && entry.image))
    ? 'wait'
    : 'send';
}

export const isWaiting = (entry: Entry, now: number) => entry.state === 'waiting' && !findRefusal(entry, now);

/** An error without a reason may pass. An event that keeps causing one must not hold up everything else. */
const MAX_FAILURES = 10;

/** Why the service refuses the event, in its own words. It is asked again later, as it may have changed its mind. */
export function findRefusal({ failure }: Entry, now: number) {
  if (!failure || !(failure.isFinal || failure.count >= MAX_FAILURES)) return;
  return isWithin(failure.isFinal ? 12 * HOUR : 10 * MINUTE, now, failure.at) ? failure.words : undefined;
}

/** Cameras, other people and the service itself clock too, and their records say so. */
export const isFromPhone = ({ device = 'mobile' }: TimekeeperLog) =>
  device === 'mobile' || device === 'image';

/** If a manager removes the last record, an earlier one takes its place. */
export const isBefore = ({ time }: TimekeeperLog, last: Entry['last']) =>
  !!time && !!last?.time && time < last.time;

const isNewer = (log: TimekeeperLog, last: Entry['last']) =>
  String(log.id) !== String(last?.id) && !isBefore(log, last);

/**
 * Nobody clocks in twice in a row, so a newer record of the same type is this event: unless it is of another day,
 * because people forget to clock, or went on with another phone. What has a photo can still be sent with its own time:
 * better twice than an hour late.
 */
export const hasArrived = ({ status, last, at, image }: Entry, { timekeeper_log: log }: ClockStatus) =>
  !!log &&
  isFromPhone(log) &&
  isNewer(log, last) &&
  log.clock_type === status &&
  (!log.time || isWithin(image ? HOUR : 12 * HOUR, readServerTime(log.time).valueOf(), at));

/**
 * The last record, if its shift was left open on an earlier day. Only who makes a clock-out next, and in time, still ends
 * it.
 */
export function findForgotten(
  { need_system_auto_clockout, timekeeper_log: log }: ClockStatus,
  next?: { readonly status?: ClockType; readonly at: number },
) {
  if (!need_system_auto_clockout || !log) return;
  const latest = log.time ? readServerTime(log.time).valueOf() + LONGEST_SHIFT_MS : Number.POSITIVE_INFINITY;
  return next && next.status !== 'clock_in' && next.at <= latest ? undefined : log.id;
}

function findForgottenBefore(waiting: readonly Entry[], status: ClockStatus) {
  const { time } = status.timekeeper_log ?? {};
  const next = time && waiting.filter(({ at }) => at > readServerTime(time).valueOf()).at(-1);
  return next ? findForgotten(status, next) : undefined;
}

/** Whether home's status still counts: another tab may have clocked since it was read, or nobody knows. */
export const isUpToDate = ({ timekeeper_log: log }: ClockStatus, entries: readonly Entry[]) =>
  !entries.some(
    ({ state, last }) => state === 'sent' || (state === 'recorded' && String(last?.id) === String(log?.id)),
  );
