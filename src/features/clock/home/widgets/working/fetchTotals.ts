import { EnvironmentConfig } from '@/services/rest/environment';
import { getRequest } from '@/services/rest/restClient';

/** The number of employees in each state today. */
export type WhoIsWorkingTotals = Readonly<Record<string, number | undefined>>;

export async function fetchTotals() {
  const { data } = await getRequest<WhoIsWorkingTotals | undefined>(
    `${EnvironmentConfig.API_DOMAIN}timesheet/api/v1/employee/who-is-working-total`,
    undefined,
    true,
  );
  return data;
}
