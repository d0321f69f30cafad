import { lastDayOfRecords } from '@/services/dates';
import { dayjs } from '@/services/dates/dayjs';
import { getRequest } from '@/services/rest/restClient';
import { toDay } from '@/ui/calendar/period';

/** The number of requests of the last 30 days by status; undefined if the service returns none. */
export async function fetchRequestTabs(today: string) {
  const { data } = await getRequest(
    'request/employee-shift-request-tabs',
    { from_date: toDay(dayjs.utc(today).subtract(30, 'day')), to_date: lastDayOfRecords(today) },
    { quiet: true },
  );
  return data?.length ? data : undefined;
}
