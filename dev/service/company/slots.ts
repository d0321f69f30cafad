import dayjs from 'dayjs';
import isoWeek from 'dayjs/plugin/isoWeek';
import { DAY } from './serverTime';
import type { EmployeeShift } from './shifts';

dayjs.extend(isoWeek);

/** A shift of one branch on one day. */
export type Slot = Pick<EmployeeShift, 'branch_id' | 'shift_id' | 'working_day'>;

export const slotId = ({ branch_id, shift_id, working_day }: Slot) =>
  Number(`${branch_id}${shift_id}${working_day.replaceAll('-', '')}`);

export function readSlotId(id: unknown): Slot {
  const [, branch, shift, ...day] = /^(\d+)(\d{3})(\d{4})(\d\d)(\d\d)$/.exec(String(id)) ?? [];
  return { branch_id: Number(branch), shift_id: Number(shift), working_day: day.join('-') };
}

export const isIn = (slot: Slot) => (shift: Slot) => slotId(shift) === slotId(slot);

/**
 * The days of each week with this number and with a Monday in this year. In 2024, two weeks have number 1.
 */
export function daysOfWeek(week: string, year: string) {
  const newYear = dayjs.utc(`${year}-01-01`);
  return Array.from({ length: 366 }, (_, at) => newYear.add(at, 'day'))
    .filter(day => `${day.year()}` === year && day.isoWeekday() === 1 && `${day.isoWeek()}` === week)
    .flatMap(monday => Array.from({ length: 7 }, (_, at) => monday.add(at, 'day').format(DAY)));
}
