import { type Dayjs, dayjs } from '@/services/dates/dayjs';
import type { Id } from '@/state';
import { type Day, type Period, toDay } from '@/ui/calendar/period';
import { type EventType, eventTypeKeys } from './eventTypes';

/** Times are the service's, and are shown as they stand. */
export interface CalendarEvent {
  readonly eventType: EventType;
  readonly id?: Id;
  readonly user_id?: Id;
  readonly name?: string;
  readonly title?: string;
  readonly candidate_obj?: { readonly name?: string };
  readonly birthday?: string;
  readonly from_time?: string;
  readonly to_time?: string;
  readonly from_date?: string;
  readonly to_date?: string;
  readonly start_time?: string;
  readonly end_time?: string;
  /** The length of a leave. */
  readonly total_day?: number;
  /** Set here, for birthdays and for what takes several days. */
  readonly isAllDay?: boolean;
}

/** Whole days of leave end at the midnight with which their last day begins. */
function endOf({ to_time, to_date, end_time }: CalendarEvent, start: Dayjs) {
  if (to_time || !to_date) return dayjs.utc(to_time || end_time || start);
  const end = dayjs.utc(to_date);
  return end.isSame(end.startOf('day')) ? end.add(1, 'day') : end;
}

/** From when on, and on how many days. An event that ends earlier in the day than it began leaves out its last day. */
function spanOf(event: CalendarEvent) {
  const { eventType, birthday, from_time, from_date } = event;
  if (eventType === 'birthday') return birthday ? { start: dayjs.utc(birthday), count: 1 } : undefined;
  const from = from_time || from_date;
  if (!from) return;
  const start = dayjs.utc(from);
  const days = Math.ceil(endOf(event, start).diff(start, 'day', true));
  // Some ends are only a time of the day, which gives no number.
  return { start, count: Math.max(1, days || 1) };
}

/** The days within the period on which the event is listed. Some leaves last until the year 9999. */
function daysWithin([first, last]: Period, { start, count }: NonNullable<ReturnType<typeof spanOf>>) {
  const placeOf = (day: Day) => dayjs.utc(day).diff(start.startOf('day'), 'day');
  const from = Math.max(0, placeOf(first));
  const length = Math.max(0, Math.min(count, placeOf(last) + 1) - from);
  return Array.from({ length }, (_, at) => toDay(start.add(from + at, 'day')));
}

/** People are away only once a day, whatever the service lists twice. */
const identityOf = ({ eventType, id, user_id }: CalendarEvent) =>
  `${eventType} ${eventType === 'business-trip' || eventType === 'onleave' ? user_id : id}`;

export type EventDays = ReadonlyMap<Day, readonly CalendarEvent[]>;

/** The events of each day of the period, by type. */
export function toDays(events: readonly CalendarEvent[], period: Period): EventDays {
  const days = new Map<Day, Map<string, CalendarEvent>>();
  for (const type of eventTypeKeys)
    for (const event of events.filter(({ eventType }) => eventType === type)) {
      const span = spanOf(event);
      if (!span) continue;
      const isAllDay = type === 'birthday' || span.count > 1;
      for (const day of daysWithin(period, span)) {
        const listed = days.get(day) ?? new Map<string, CalendarEvent>();
        days.set(day, listed);
        if (!listed.has(identityOf(event))) listed.set(identityOf(event), { ...event, isAllDay });
      }
    }
  return new Map([...days].map(([day, listed]) => [day, [...listed.values()]]));
}
