/*
 * Treats a branch, a kind of shift and a day as one slot with a numeric id, lists the days of a
 * week or a period, and adds employees to slots. `slotId` and `readSlotId` are each other's
 * reverse and must change together.
 */
import dayjs from 'dayjs';
import isoWeek from 'dayjs/plugin/isoWeek';
import { Refusal } from '../reply';
import type { Company } from '.';
import { DAY } from './serverTime';
import { type EmployeeShift, employeeShift, planOn } from './shifts';

dayjs.extend(isoWeek);

/** A shift of one branch on one day. */
export type Slot = Pick<EmployeeShift, 'branch_id' | 'shift_id' | 'working_day'>;

/**
 * Branch 11, shift 101 and 2024-05-06 give 1110120240506.
 */
export const slotId = ({ branch_id, shift_id, working_day }: Slot) =>
  Number(`${branch_id}${shift_id}${working_day.replaceAll('-', '')}`);

export function readSlotId(id: unknown): Slot {
  // Read from the end: eight digits of the date, three of the shift, and the rest is the branch.
  // So a `shift_id` needs exactly three digits. Anything else gives NaN ids and an empty day.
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

/**
 * Both ends count, so equal days give one. A `last` before `first` gives none, and 366 is the
 * limit.
 */
export const daysBetween = (first = '', last = '') =>
  Array.from({ length: Math.min(366, dayjs.utc(last).diff(dayjs.utc(first), 'day') + 1) }, (_, at) =>
    dayjs.utc(first).add(at, 'day').format(DAY),
  );

/** Puts an employee on a shift. */
export function placeOn({ shifts, shiftKinds }: Company, slot: Slot, user_id: number, isOpen = false) {
  const kind = shiftKinds.find(({ shift_id }) => shift_id === slot.shift_id);
  if (!kind) throw new Refusal(1, 'Không tìm thấy ca này.');
  if (shifts.some(shift => isIn(slot)(shift) && shift.user_id === user_id))
    throw new Refusal(1, 'Nhân viên đã có ca này.');
  const { branch_id, working_day } = slot;
  // Continues from the last shift in the list, which therefore has to hold the highest id.
  const id = Number(shifts.at(-1)?.id ?? 0) + 1;
  const placed = employeeShift({ user_id, branch_id }, planOn(working_day, kind), id);
  // `employeeShift` takes the day from the converted start time, which may fall on another date if
  // the kind has its own time zone. The day of the slot has to win.
  shifts.push({ ...placed, working_day, ...(isOpen && { is_open_shift: 1 }) });
  return { id, user_id };
}
