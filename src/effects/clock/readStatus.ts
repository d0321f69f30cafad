import { getRequest } from '@/services/rest/restClient';
import type { Taken } from '@/state';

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

/** Rejects unless the service says what comes next. */
export async function askStatus() {
  const { data } = await readStatus();
  if (!data?.clock_type) throw new Error('The status did not say what comes next');
  return data;
}
