/*
 * Turns the service's rows into the appointment that is edited, and that back into a request body.
 * `toItems` flattens a reply into rows, `toAppointment` fills each gap in a row so that later code
 * need not check for it, and `toBody` leaves out what does not apply: the times of a day-long
 * appointment, or a place without an address or a pin. `fields` gives the labels and the texts for
 * the same shape.
 */
import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/workSchedule';
import type { MapPoint } from '@/platform/map/types';
import { asText, type Fields } from '@/records/changeRecord';
import { writeDate } from '@/services/dates';
import { dayjs } from '@/services/dates/dayjs';
import type { ReplyOf } from '@/services/rest/endpoints';
import type { Employee } from '@/state';
import { toDay } from '@/ui/calendar/period';
import { toPoint } from '@/ui/map/points';
import type { WorkScheduleItem } from '../props';
import { nameColor } from './colors';

/** An appointment while it is edited. */
export interface Appointment {
  readonly title: string;
  readonly time: {
    /** "YYYY-MM-DD" */
    readonly date: string;
    /**
     * While this is true, `start` and `end` still hold texts, but `writeTime` does not show them
     * and `toBody` does not send them.
     */
    readonly isAllDay: boolean;
    /** "HH:mm" */
    readonly start: string;
    readonly end: string;
  };
  readonly people: readonly Employee[];
  readonly color: NonNullable<WorkScheduleItem['color']>;
  readonly note: string;
  /** The pin belongs to the address. */
  readonly place: { readonly address: string; readonly point?: MapPoint };
}

/**
 * Start 09:00 and end 10:00 give "09:00 - 10:00". The date is not part of the text; whoever needs
 * it adds it, as `fields` does.
 */
export const writeTime = ({ isAllDay, start, end }: Appointment['time']) =>
  isAllDay ? getIntl().formatMessage(Common.is_all_day) : `${start} - ${end}`;

/**
 * Each key of the appointment has its entry here. The date is written with the time because it is
 * kept inside `time`.
 */
export const fields: Fields<Appointment> = {
  title: [Common.title, asText],
  time: [Common.time, time => `${writeTime(time)}, ${writeDate(time.date)}`],
  people: 'list',
  color: [Messages.color, nameColor],
  note: [Lists.note, asText],
  place: [Common.address, ({ address }) => address],
};

export const toItems = ({ todo_list = {} }: NonNullable<ReplyOf<'GET', 'work-schedule/list'>>) =>
  Object.values(todo_list).flat();

/** Without an item, an appointment that begins now. */
export function toAppointment(item: Partial<WorkScheduleItem> = {}, now = dayjs()): Appointment {
  // Stands in for a missing or empty start or end. A new appointment at 14:05 thus runs from 14:05
  // to 14:05 until somebody changes it.
  const time = now.format('HH:mm');
  return {
    title: item.title ?? '',
    time: {
      date: item.date?.slice(0, 10) ?? toDay(now),
      isAllDay: Boolean(item.is_all_day),
      start: item.start_time || time,
      end: item.end_time || time,
    },
    people: item.user_obj ?? [],
    color: item.color ?? { value: '#888888', name: 'Xám' },
    note: item.note ?? '',
    place: { address: item.address ?? '', point: toPoint(item) },
  };
}

/** The service takes a place only with its address and its position. */
export const toBody = ({ title, time, people, note, color, place }: Appointment) => ({
  title,
  date: time.date,
  user_ids: people.map(person => person.id),
  note,
  color,
  ...(place.address && place.point && { ...place.point, address: place.address }),
  ...(time.isAllDay ? { is_all_day: 1 } : { start_time: time.start, end_time: time.end }),
});
