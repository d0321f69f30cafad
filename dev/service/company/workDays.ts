/*
 * Prepares shifts for the lists of work days by adding a coloured status, the branch, and the
 * projects and tasks that go with them. The status is worked out anew at each call, so it changes
 * as time passes.
 */
import type { Company, EmployeeShift } from '.';
import { DAY_TIME, serverTime } from './serverTime';

const states = {
  coming: { name: 'Chưa đến ca', color: '#C4C4C4' },
  onTime: { name: 'Đúng giờ', color: '#7ED321' },
  late: { name: 'Đi muộn', color: '#FFCB76' },
  missing: { name: 'Chưa vào', color: '#FF0000' },
} as const;
type ShiftState = keyof typeof states;

export function stateOf({ start_time, checkin_time }: EmployeeShift): ShiftState {
  // Clocking in exactly at the start is still on time; one second later is late.
  if (checkin_time) return checkin_time > start_time ? 'late' : 'onTime';
  // Without a clock-in, the shift is missing from the very second it starts.
  return start_time > serverTime().format(DAY_TIME) ? 'coming' : 'missing';
}

const EVENING = 103;
const stocktaking = {
  task_name: 'Kiểm kê kho',
  description: '<p>Đếm theo phiếu, ghi cả hàng gần hết hạn.</p>',
  color: '#FDEFE2',
  start_hour: 20,
  start_min: 30,
  end_hour: 22,
  end_min: 0,
};
const opening = { name: 'Khai trương chi nhánh Đà Nẵng', color: '#2E6B5E' };

/** A shift, as the lists of work days show it. */
export function describeShift({ shops }: Company, shift: EmployeeShift) {
  // A branch that no shop has leaves `branches_obj` empty.
  const branch = shops.flatMap(({ branches }) => branches).find(({ id }) => id === shift.branch_id);
  const isEvening = shift.shift_id === EVENING;
  return {
    ...shift,
    status: states[stateOf(shift)],
    branches_obj: branch ? [{ name: branch.name }] : [],
    projects_obj: isEvening && shift.branch_id === 13 ? [opening] : [],
    tasks: { detail: isEvening ? [stocktaking] : [] },
  };
}
