import { getRequest } from '@/services/rest/restClient';

/** The number of employees in each state today. */
export type WhoIsWorkingTotals = Readonly<Record<string, number | undefined>>;

export async function fetchTotals() {
  const { data } = await getRequest(
    'timesheet/api/v1/employee/who-is-working-total',
    {},
    { host: 'API_DOMAIN', quiet: true },
  );
  return data;
}
