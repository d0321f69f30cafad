import { readServerTime } from '@/services/dates';
import { dayjs } from '@/services/dates/dayjs';
import { getLocalTimezone } from '@/services/dates/formats';
import { postRequest } from '@/services/rest/restClient';
import type { ClockStatus, Id, TimekeeperLog, TimeSheetData } from '@/state';
import { passOver } from './readStatus';
import { findLastClock } from './sentClock';

/** Asks the service to end a shift that was left open on an earlier day. Rejects without an answer. */
export const closeEarlierDay = (last_timekeeper_log_id: Id) =>
  postRequest('shift/auto-clock-out-on-next-day', { last_timekeeper_log_id }, { quiet: true }).catch(
    passOver,
  );

/** Longer than anybody works. */
const LONGEST_MS = 18 * 3_600_000;

/** Whether a clock-out at this time, in milliseconds since 1970, would be about another day than the clock-in. */
export const isTooLong = ({ time }: TimekeeperLog, end: number) =>
  !!time && end > readServerTime(time).valueOf() + LONGEST_MS;

const timeOf = ({ date, time, image }: TimeSheetData) =>
  dayjs.tz(`${date.split('/').reverse().join('-')} ${time}`, image.timezone ?? getLocalTimezone()).valueOf();

/**
 * Closes a shift that was left open on an earlier day, if the next event is another clock-in, or much later. `waiting`
 * is what will be sent, the newest first. It would seem to end that shift.
 */
export async function closeForgotten(
  { need_system_auto_clockout, timekeeper_log: last }: ClockStatus,
  waiting: readonly TimeSheetData[],
) {
  if (!need_system_auto_clockout || !last?.time) return;
  const since = readServerTime(last.time).valueOf();
  const sent = await findLastClock();
  const isLater = (event: TimeSheetData) =>
    timeOf(event) > since && !(sent?.isThere && event.triedAt === sent.triedAt);
  const next = waiting.filter(isLater).at(-1);
  if (next && (next.status === 'clock_in' || isTooLong(last, timeOf(next)))) await closeEarlierDay(last.id);
}
