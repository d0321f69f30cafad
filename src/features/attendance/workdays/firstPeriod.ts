import { dayjs } from '@/services/dates/dayjs';
import { weekOf } from '@/services/dates/weeks';
import { type Day, type Period, toDay } from '@/ui/calendar/period';

/** The week of a day and the one before it. */
const twoWeeks = (day: Day): Period => [
  weekOf(dayjs.utc(day).subtract(7, 'day')).start_date,
  weekOf(day).end_date,
];

/** What the list of work days shows at first: the day of a registration, "DD/MM/YYYY", or two weeks. */
export function firstPeriod(today: Day, date?: Day, registrationDate?: string): Period {
  const registered = registrationDate && toDay(dayjs.utc(registrationDate, 'DD/MM/YYYY'));
  if (registered) return [registered, registered];
  const current = twoWeeks(today);
  return date && (date < current[0] || date > current[1]) ? twoWeeks(date) : current;
}
