import { type Dayjs, dayjs } from '@/services/dates/dayjs';
import type { Id } from '@/state';
import type { Day } from '@/ui/calendar/period';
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

/** The days on which the event is listed. One that ends earlier in the day than it began leaves out its last day. */
export function daysOf(event: CalendarEvent): readonly Day[] {
  if (event.eventType === 'birthday') return event.birthday ? [event.birthday.slice(0, 10)] : [];
  const from = event.from_time ?? event.from_date;
  if (!from) return [];
  const start = dayjs.utc(from);
  const count = Math.max(1, Math.ceil(endOf(event, start).diff(start, 'day', true)));
  return Array.from({ length: count }, (_, at) => start.add(at, 'day').format('YYYY-MM-DD'));
}

/** People are away only once a day, whatever the service lists twice. */
const identityOf = ({ eventType, id, user_id }: CalendarEvent) =>
  `${eventType} ${eventType === 'business-trip' || eventType === 'onleave' ? user_id : id}`;

export type EventDays = ReadonlyMap<Day, readonly CalendarEvent[]>;

/** The events of each day, by type. */
export function toDays(events: readonly CalendarEvent[]): EventDays {
  const days = new Map<Day, Map<string, CalendarEvent>>();
  for (const type of eventTypeKeys)
    for (const event of events.filter(({ eventType }) => eventType === type)) {
      const covered = daysOf(event);
      const isAllDay = type === 'birthday' || covered.length > 1;
      for (const day of covered) {
        const listed = days.get(day) ?? new Map<string, CalendarEvent>();
        days.set(day, listed);
        if (!listed.has(identityOf(event))) listed.set(identityOf(event), { ...event, isAllDay });
      }
    }
  return new Map([...days].map(([day, listed]) => [day, [...listed.values()]]));
}
