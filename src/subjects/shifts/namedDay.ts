import { formatWithShopFormats } from '@/services/dates';
import { dayjs } from '@/services/dates/dayjs';
import type { Day } from '@/ui/calendar/period';

/** "Sat, 02/01/2027" */
export const writeNamedDay = (day: Day) => formatWithShopFormats(day).format('ddd, DD/MM/YYYY');

/** For screen readers, which don't see under which day something stands. */
export const nameDay = (day: Day) => dayjs.utc(day).format('dddd');
