import { dayjs } from '@/services/dates/dayjs';
import { getRequest } from '@/services/rest/restClient';
import type { EmployeeShift, Organization } from '@/state';
import { toWorkDays } from '@/subjects/shifts/workMonth';
import { toDay } from '@/ui/calendar/period';

type Shifts = readonly Pick<EmployeeShift, 'status'>[];
/** The employee's shifts by day. */
export type Week = Readonly<Record<string, Shifts>>;

export async function fetchWeek({ id, shop_id }: Organization, today: string): Promise<Week | undefined> {
  if (!id) return;
  const day = dayjs.utc(today);
  const { data } = await getRequest(
    'shift/detail-employee-payroll',
    {
      first_day: toDay(day.subtract(7, 'day').startOf('isoWeek')),
      last_day: toDay(day.endOf('isoWeek')),
      is_shift: 1,
      is_status_shift: 1,
      user_id: id,
      shop_id,
    },
    { quiet: true },
  );
  return data && Object.fromEntries(toWorkDays(data).map(({ day: key, shifts }) => [key, shifts]));
}
