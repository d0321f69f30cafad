import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/dates';
import type { ElementItem } from '@/state';
import type { TimeSpan } from './records';

const DAY = 24;
const digits = (value: string | number = 0) => String(value).padStart(2, '0');

const markOf = (hour?: ElementItem) =>
  Number(hour?.value) >= DAY ? ` ${getIntl().formatMessage(Messages.next_day_short)}` : '';

/** The service's hours go on to 47. People read 30 as "06 next day". */
export const withHourName = (hour: ElementItem): ElementItem =>
  markOf(hour) ? { ...hour, name: `${digits(Number(hour.value) % DAY)}${markOf(hour)}` } : hour;

const writeSpan = (span: TimeSpan, startHour?: string | number) => {
  const { start_minute_obj, end_hour_obj, end_minute_obj } = span;
  const endHour = digits(Number(end_hour_obj?.value ?? 0) % DAY);
  return `${digits(startHour)}:${digits(start_minute_obj?.value)} - ${endHour}:${digits(end_minute_obj?.value)}${markOf(end_hour_obj)}`;
};

/** "22:00 - 06:00 next day". A shift from midnight on starts at 24:00: with 00:00 it would seem a day longer. */
export const formatDefinitionHours = (shift?: TimeSpan) =>
  shift ? writeSpan(shift, shift.start_hour_obj?.value) : '';

/** "02:00 - 02:30 next day": nobody takes a break for a day. */
export const formatBreakHours = (rest: TimeSpan) =>
  writeSpan(rest, Number(rest.start_hour_obj?.value ?? 0) % DAY);

/** In minutes; 0 while a part is missing. */
export function lengthOfSpan({ start_hour_obj, start_minute_obj, end_hour_obj, end_minute_obj }: TimeSpan) {
  const parts = [start_hour_obj, start_minute_obj, end_hour_obj, end_minute_obj];
  if (parts.some(part => !part)) return 0;
  const [startHour = 0, startMinute = 0, endHour = 0, endMinute = 0] = parts.map(part => Number(part?.value));
  return 60 * (endHour - startHour) + endMinute - startMinute;
}
