import type { MapPoint } from '@/platform/map/types';
import { dayjs } from '@/services/dates/dayjs';
import type { Employee, Id } from '@/state';
import { toDay } from '@/ui/calendar/period';
import { toPoint } from '@/ui/map/points';
import type { WorkScheduleItem } from '../props';

/** An appointment while it is edited. */
export interface Appointment {
  readonly id?: Id;
  readonly title: string;
  /** "YYYY-MM-DD" */
  readonly date: string;
  readonly isAllDay: boolean;
  /** "HH:mm" */
  readonly start: string;
  readonly end: string;
  readonly people: readonly Employee[];
  readonly color: NonNullable<WorkScheduleItem['color']>;
  readonly note: string;
  readonly address: string;
  readonly point?: MapPoint;
}

/** Without an item, an appointment that begins now. */
export function toAppointment(item: Partial<WorkScheduleItem> = {}, now = dayjs()): Appointment {
  const time = now.format('HH:mm');
  return {
    id: item.id,
    title: item.title ?? '',
    date: item.date?.slice(0, 10) ?? toDay(now),
    isAllDay: Boolean(item.is_all_day),
    start: item.start_time || time,
    end: item.end_time || time,
    people: item.user_obj ?? [],
    color: item.color ?? { value: '#888888', name: 'Xám' },
    note: item.note ?? '',
    address: item.address ?? '',
    point: toPoint(item),
  };
}

/** The service takes a place only with its address and its position. */
export const toBody = ({ id, title, date, people, note, color, ...appointment }: Appointment) => ({
  ...(id !== undefined && { id }),
  title,
  date,
  user_ids: people.map(person => person.id),
  note,
  color,
  ...(appointment.address && appointment.point && { ...appointment.point, address: appointment.address }),
  ...(appointment.isAllDay
    ? { is_all_day: 1 }
    : { start_time: appointment.start, end_time: appointment.end }),
});
