import dayjs, { type Dayjs } from 'dayjs';
import { signIns } from '../signIns';
import type { Member } from './members';
import { DAY, DAY_TIME, fromZone, SERVER_ZONE } from './serverTime';

export interface EmployeeShift {
  readonly id: string;
  readonly shift_id: number;
  readonly name: string;
  readonly user_id: number;
  readonly branch_id: number;
  readonly working_day: string;
  readonly start_time: string;
  readonly end_time: string;
  /** Empty until the clock-in, just as `checkout_time` is until the clock-out. */
  readonly checkin_time: string;
  readonly checkout_time: string;
  readonly timezone: string;
  /** Employees registered for it by themselves. */
  readonly is_open_shift?: 1;
}

type Planned = Pick<EmployeeShift, 'shift_id' | 'name' | 'start_time' | 'end_time' | 'timezone'>;

/** A span of minutes after midnight; from 1440 on, they are on the next day. */
export interface Span {
  readonly from: number;
  readonly to: number;
}

/** A kind of shift in the company. */
export interface ShiftKind extends Span {
  readonly shift_id: number;
  readonly shift_key: string;
  readonly name: string;
  readonly timezone?: string;
  /** Employees can't change who works in a standard shift. */
  readonly isStandard?: boolean;
  /** Where it is offered; everywhere if there is no list. */
  readonly branch_ids?: readonly number[];
  /** From Monday to Sunday; every day if there is no list. */
  readonly weekdays?: readonly number[];
  readonly breaks?: readonly (Span & { readonly type: string })[];
}

const HOUR = 60;
/** In which everybody takes turns. */
const turns: readonly ShiftKind[] = [
  { shift_id: 101, shift_key: 'CA_SANG', name: 'Ca sáng', from: 7 * HOUR, to: 12 * HOUR },
  { shift_id: 102, shift_key: 'CA_CHIEU', name: 'Ca chiều', from: 12 * HOUR, to: 17 * HOUR },
  { shift_id: 103, shift_key: 'CA_TOI', name: 'Ca tối', from: 17 * HOUR, to: 22 * HOUR },
];
export const createShiftKinds = (): ShiftKind[] => [
  ...turns,
  {
    shift_id: 104,
    shift_key: 'CA_DEM',
    name: 'Ca đêm',
    from: 22 * HOUR,
    to: 30 * HOUR,
    breaks: [{ type: 'meal', from: 26 * HOUR, to: 26.5 * HOUR }],
  },
  {
    shift_id: 105,
    shift_key: 'CA_HANH_CHINH',
    name: 'Ca hành chính',
    from: 8 * HOUR,
    to: 17 * HOUR,
    isStandard: true,
    branch_ids: [11, 12],
    weekdays: [1, 1, 1, 1, 1, 0, 0],
    breaks: [{ type: 'meal', from: 12 * HOUR, to: 13 * HOUR }],
  },
  {
    shift_id: 106,
    shift_key: 'CA_TOKYO',
    name: 'Trực tổng đài khách hàng Nhật Bản',
    from: 10 * HOUR,
    to: 15 * HOUR,
    timezone: 'Asia/Tokyo',
    branch_ids: [11],
    weekdays: [1, 0, 1, 0, 1, 0, 0],
  },
];
const DAYS_AROUND = 7;

const at = (day: string, minutes: number, zone: string) => {
  const time = dayjs.utc(day).add(minutes, 'minute').format(DAY_TIME);
  return zone === SERVER_ZONE ? time : fromZone(time, zone).format(DAY_TIME);
};

export const planOn = (
  working_day: string,
  { shift_id, name, from, to, timezone = SERVER_ZONE }: ShiftKind,
): Planned => ({
  shift_id,
  name,
  start_time: at(working_day, from, timezone),
  end_time: at(working_day, to, timezone),
  timezone,
});

export const isOffered = ({ weekdays, branch_ids }: ShiftKind, day: string, branch_id: number) =>
  weekdays?.[(dayjs.utc(day).day() + 6) % 7] !== 0 && branch_ids?.includes(branch_id) !== false;

/** Takes turns: morning, afternoon, evening, a day off. */
function roundShift(turn: number, date: string): Planned[] {
  const kind = turns[turn % (turns.length + 1)];
  return kind ? [planOn(date, kind)] : [];
}

const aboutToStart: readonly string[] = [
  signIns.employee,
  signIns.photoOrCode,
  signIns.photo,
  signIns.code,
  signIns.farFromWork,
  signIns.noApprover,
  signIns.choosesApprover,
  signIns.choosesTwoApprovers,
];

/** Some people are always just before or in the middle of a shift of today, whenever the service starts. */
function currentStart(phone: string, now: Dayjs): Dayjs | undefined {
  const today = (time: Dayjs, limit: Dayjs) => (time.isSame(now, 'day') ? time : limit);
  if (aboutToStart.includes(phone)) return today(now.add(15, 'minute'), now.endOf('day'));
  if (phone === signIns.openShift) return today(now.subtract(2, 'hour'), now.startOf('day'));
}

function currentShift(phone: string, now: Dayjs): Planned[] {
  const start = currentStart(phone, now)?.startOf('minute');
  if (!start) return [];
  const [start_time, end_time] = [start.format(DAY_TIME), start.add(5, 'hour').format(DAY_TIME)];
  return [{ shift_id: 100, name: 'Ca linh hoạt', start_time, end_time, timezone: SERVER_ZONE }];
}

/** The shift of one employee on one day, before any clock event. */
export const employeeShift = (
  { user_id, branch_id }: Pick<Member, 'user_id' | 'branch_id'>,
  planned: Planned,
  id: number,
): EmployeeShift => ({
  ...planned,
  id: String(id),
  user_id,
  branch_id,
  working_day: planned.start_time.slice(0, DAY.length),
  checkin_time: '',
  checkout_time: '',
});

/** What the employee can do next; empty after the clock-out. */
export function clockStatus({ checkin_time, checkout_time }: EmployeeShift) {
  if (checkout_time) return '';
  return checkin_time ? 'clock_out' : 'clock_in';
}

export function createShifts(members: readonly Member[], now: Dayjs): EmployeeShift[] {
  const time = now.format(DAY_TIME);
  const dates = Array.from({ length: 2 * DAYS_AROUND + 1 }, (_, day) =>
    now.add(day - DAYS_AROUND, 'day').format(DAY),
  );

  function plan({ phone }: Member, turn: number): Planned[] {
    if (phone === signIns.noShift) return [];
    const current = currentShift(phone, now);
    const others = current.length ? dates.toSpliced(DAYS_AROUND, 2) : dates;
    return [...others.flatMap((date, day) => roundShift(turn + day, date)), ...current];
  }

  return members
    .flatMap((member, turn) => plan(member, turn).map(planned => ({ member, planned })))
    .map(({ member, planned }, index) => ({
      ...employeeShift(member, planned, 100_001 + index),
      checkin_time: planned.start_time < time ? planned.start_time : '',
      checkout_time: planned.end_time < time ? planned.end_time : '',
    }));
}
