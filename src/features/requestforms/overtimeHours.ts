import { dayjs } from '@/services/dates/dayjs';

export interface OvertimeHours {
  readonly start_time?: string;
  readonly end_time?: string;
  readonly rest_start_time?: string;
  readonly rest_end_time?: string;
}

const minutes = (from?: string, to?: string) =>
  from && to ? dayjs.utc(to).diff(dayjs.utc(from), 'minute') : 0;

/** How long somebody works, without the break. Negative if the end is too early. */
export const countHours = ({ start_time, end_time, rest_start_time, rest_end_time }: OvertimeHours) =>
  start_time && end_time
    ? Math.round((minutes(start_time, end_time) - minutes(rest_start_time, rest_end_time)) / 0.06) / 1000
    : 0;
