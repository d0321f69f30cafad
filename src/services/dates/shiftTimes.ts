import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/dates';
import type { EmployeeShift, TimekeeperLog } from '@/state';
import { formatWithShopFormats, getOffsetTimezone, isTomorow, readServerTime, toServerTime } from '.';
import { dayjs } from './dayjs';
import { getServerTimezone, getShopTimeFormat } from './formats';

type Shift = Partial<Pick<EmployeeShift, 'timezone' | 'working_day' | 'start_time' | 'end_time'>>;

const zoneOf = (timezone?: string) => timezone || getServerTimezone();

/** The time zone of the place where a clock record was made. */
export const zoneOfRecord = ({ employee_shift, timezone }: TimekeeperLog) =>
  employee_shift?.timezone || timezone || undefined;

/**
 * What clocks at the shift show at a time of the service, as a text of the same form. Most shifts are in the
 * service's own zone, where nothing is converted.
 */
export const toShiftClock = (time: string, timezone?: string) =>
  zoneOf(timezone) === getServerTimezone()
    ? time
    : readServerTime(time, timezone).format('YYYY-MM-DD HH:mm:ss');

/** The calendar date there. */
export const toShiftDay = (time: string, timezone?: string) => toShiftClock(time, timezone).slice(0, 10);

/** Whoever comes early to a shift that starts at midnight clocks in on the day before. */
const markOf = (clock: string, working_day = '') =>
  clock.slice(0, 10) < working_day.slice(0, 10)
    ? getIntl().formatMessage(Messages.previous_day_short)
    : isTomorow(clock, working_day);

/** The time at the shift and, if it is on another day than the working day, its mark: "06:00" and "next day". */
export function readShiftTime(time: string | undefined, { timezone, working_day }: Shift) {
  if (!time) return ['--:--'] as const;
  const clock = toShiftClock(time, timezone);
  return [formatWithShopFormats(clock).format('HH:mm'), markOf(clock, working_day)] as const;
}

/** Both in one text. */
export const formatShiftTime = (...shown: Parameters<typeof readShiftTime>) =>
  readShiftTime(...shown)
    .join(' ')
    .trimEnd();

/** On one line or, as some columns are too narrow for "12:00 pm - 05:00 pm", with what comes after the dash on the next. */
export function joinTimes(start: string, end: string) {
  // No other blank keeps a line from ending at the dash.
  const gap = getShopTimeFormat() === 'HH:mm' ? '\ufeff\u00a0' : ' ';
  return `${start}\u00a0-${gap}${end}`;
}

/**
 * From when to when the shift is planned or, if these times are given, was worked. A kind of shift has no working
 * day: its hours start on the first one. A mark may go to the next line.
 */
export function formatShiftHours(shift: Shift, start = shift.start_time, end = shift.end_time) {
  const { timezone, start_time } = shift;
  const working_day = shift.working_day ?? (start_time && toShiftDay(start_time, timezone));
  const write = (time?: string) =>
    readShiftTime(time, { timezone, working_day })
      .map(part => part.replaceAll(' ', '\u00a0'))
      .join(' ')
      .trimEnd();
  return joinTimes(write(start), write(end));
}

/** Hours behind the name of their shift. They go to the next line as a whole, or break behind the dash. */
export const inBrackets = (hours: string) => `(${hours.replace(/([^-]) /g, '$1\u00a0')})`;

/** Whether its planned end has passed. A night shift goes on after its working day. */
export const hasShiftEnded = ({ end_time }: Shift) =>
  Boolean(end_time && end_time < toServerTime(new Date()));

/** Now, for shifts that have no time planned. */
function toInstant(time?: string | Date | null) {
  if (!time) return new Date();
  return typeof time === 'string' ? readServerTime(time).toDate() : time;
}

/** "Asia/Tokyo (GMT+09:00)", as of then: clocks may have changed since. */
export const nameZone = (timezone?: string, time?: string | Date | null) =>
  `${zoneOf(timezone)} (GMT${getOffsetTimezone(zoneOf(timezone), toInstant(time))})`;

/** Whether clocks at the shift show another time then than this device. */
export const isOtherTimezone = (timezone?: string, time?: string | Date | null) =>
  getOffsetTimezone(zoneOf(timezone), toInstant(time)) !== dayjs(toInstant(time)).format('Z');

/** What should stand beside the shift's times, if anything. */
export const nameOtherZone = (...shift: Parameters<typeof nameZone>) =>
  isOtherTimezone(...shift) ? nameZone(...shift) : undefined;
