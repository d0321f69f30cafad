import { formatWithShopFormats } from '@/services/dates';
import type { Day } from '@/ui/calendar/period';

/** "Sat, 02/01/2027" */
export const writeNamedDay = (day: Day) => formatWithShopFormats(day).format('ddd, DD/MM/YYYY');
