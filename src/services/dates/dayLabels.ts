import { getIntl, type MessageEntry } from '@/messages/catalogue';
import { Messages } from '@/messages/dates';
import { formatWithShopFormats, type Time } from '.';
import { type Dayjs, dayjs } from './dayjs';
import { getServerTimezone } from './formats';

const text = (entry: MessageEntry) => getIntl().formatMessage(entry);

/** Converts a time to the device's time zone. A text is a time of the service. */
const toLocal = (time: Time) =>
  typeof time === 'string' ? dayjs.tz(time, getServerTimezone()).local() : dayjs(time).local();

/** Whether the time is on the day this many days from today, on the device's clock. */
const isOn = (days: number, time: Dayjs, today: string) => dayjs(today).add(days, 'day').isSame(time, 'day');

/** Whether the time is in the current week, which started on Monday. */
const isInWeek = (time: Dayjs, today: string) => dayjs(today).startOf('isoWeek').isBefore(time);

/** For rows of lists: the time of today, "Yesterday", a weekday of this week, or the date. */
export function formatDate(time: Time, today: string) {
  const past = toLocal(time);
  if (isOn(0, past, today)) return formatWithShopFormats(past).format('HH:mm');
  if (isOn(-1, past, today)) return text(Messages.yesterday);
  return formatWithShopFormats(past).format(isInWeek(past, today) ? 'dddd' : 'DD/MM/YYYY');
}

/** "Yesterday, 09:12" */
export function formatDayAndTime(time: Time, today: string) {
  const past = toLocal(time);
  const day = isOn(0, past, today) ? text(Messages.today) : formatDate(time, today);
  return `${day}, ${formatWithShopFormats(past).format('HH:mm')}`;
}

/** Like `formatDate`, but with shorter labels for older days. */
export function getHumanDay(time: Time, today: string) {
  const past = toLocal(time);
  if (isOn(0, past, today)) return formatWithShopFormats(past).format(text(Messages.due_date_format_today));
  return past.format(isInWeek(past, today) ? 'dddd' : text(Messages.date_short_format));
}

interface Due {
  readonly deadline?: Time | null;
  /** Only set if a time was chosen as well as a day. */
  readonly deadline_time?: string | null;
  readonly start_date?: Time | null;
}

/** When a task is due. Its times are stored as the user entered them, so their time zone is the device's. */
export function taskHumanDate({ deadline, deadline_time, start_date }: Due, isShort: boolean, today: string) {
  const due = dayjs(deadline);
  if (!deadline || !due.isValid()) return '';
  const isToday = isOn(0, due, today);
  if (!isShort) return due.format(text(isToday ? Messages.due_date_format_today : Messages.due_date_format));
  const day = text(Messages.date_short_format);
  const start = dayjs(start_date);
  if (start_date && start.isValid()) return `${start.format(day)} - ${due.format(day)}`;
  if (!isToday) return due.format(day);
  return deadline_time ? formatWithShopFormats(due).format('HH:mm') : text(Messages.today);
}
