import { getRequest, postRequest, RestError } from '@/services/rest/restClient';
import type { Id, Taken } from '@/state';

export type StatusQuery = Taken<'FETCH_CLOCKED_SHIFT_STATUS_REQUEST'>['payload'];

export const readStatus = ({ isShowButton, timekeeperlog_id, isInitial }: StatusQuery = {}) =>
  getRequest(
    'shift/status-clock-in-out-shift',
    {
      timekeeper_device: 'mobile',
      is_show_button: isShowButton ? 1 : 0,
      timekeeper_log_id: timekeeperlog_id,
      isInitial: isInitial || undefined,
    },
    { quiet: true },
  );

/** What the service answers with an error must not hold up everything else. Without an answer, nothing is known. */
export function passOver(error: unknown): undefined {
  if (!(error instanceof RestError)) throw error;
}

/** Rejects unless the service says what comes next, or what came last if that is enough. Nothing may come next. */
export async function askStatus(isLastEnough = false) {
  const { data } = await readStatus();
  if (data?.clock_type || (isLastEnough && data?.timekeeper_log)) return data;
  throw new RestError('The status did not say what comes next', {});
}

/** Asks the service to end a shift that was left open on an earlier day. Rejects without an answer. */
export const closeEarlierDay = (last_timekeeper_log_id: Id) =>
  postRequest('shift/auto-clock-out-on-next-day', { last_timekeeper_log_id }, { quiet: true }).catch(
    passOver,
  );
