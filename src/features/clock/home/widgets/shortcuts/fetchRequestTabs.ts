import { dayjs } from '@/services/dayjs';
import { EnvironmentConfig } from '@/services/environment';
import { getRequest } from '@/services/restClient';
import type { RequestTab } from '@/state/workSchedule';

const DAY = 'YYYY-MM-DD';

/** How many requests of the last 30 days stand in each status; nothing when the service names no status. */
export async function fetchRequestTabs(today: string) {
  const { data } = await getRequest<readonly RequestTab[] | undefined>(
    `${EnvironmentConfig.API_RAZIDAR_URL}request/employee-shift-request-tabs`,
    { from_date: dayjs.utc(today).subtract(30, 'day').format(DAY), to_date: today },
    true,
  );
  return data?.length ? data : undefined;
}
