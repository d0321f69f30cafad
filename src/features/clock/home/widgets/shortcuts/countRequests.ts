import { lastDayOfRecords } from '@/services/dates';
import { dayjs } from '@/services/dates/dayjs';
import { fetchRequestTabs } from '@/subjects/requests/requestTabs';
import { toDay } from '@/ui/calendar/period';

/** The number of requests of the last 30 days by status. */
export const countRequests = (today: string) =>
  fetchRequestTabs({
    from_date: toDay(dayjs.utc(today).subtract(30, 'day')),
    to_date: lastDayOfRecords(today),
  });
