import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/dates';
import type { ElementItem } from '@/state';
import type { TimeSpan } from '../records';

const DAY = 24;
const digits = (value: string | number = 0) => String(value).padStart(2, '0');

const markOf = (hour?: ElementItem) =>
  Number(hour?.value) >= DAY ? ` ${getIntl().formatMessage(Messages.next_day_short)}` : '';

/** The service's hours go on to 47. People read 30 as "06 next day". */
export const withHourName = (hour: ElementItem): ElementItem =>
  markOf(hour) ? { ...hour, name: `${digits(Number(hour.value) % DAY)}${markOf(hour)}` } : hour;

/** "22:00 - 06:00 next day" */
export function formatDefinitionHours(span: TimeSpan) {
  const time = (hour?: ElementItem, minute?: ElementItem) =>
    `${digits(Number(hour?.value ?? 0) % DAY)}:${digits(minute?.value)}`;
  return `${time(span.start_hour_obj, span.start_minute_obj)} - ${time(span.end_hour_obj, span.end_minute_obj)}${markOf(span.end_hour_obj)}`;
}

/** In minutes; 0 while a part is missing. */
export function lengthOfSpan({ start_hour_obj, start_minute_obj, end_hour_obj, end_minute_obj }: TimeSpan) {
  const parts = [start_hour_obj, start_minute_obj, end_hour_obj, end_minute_obj];
  if (parts.some(part => !part)) return 0;
  const [startHour = 0, startMinute = 0, endHour = 0, endMinute = 0] = parts.map(part => Number(part?.value));
  return 60 * (endHour - startHour) + endMinute - startMinute;
}
