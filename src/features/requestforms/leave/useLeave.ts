import { toServerTime } from '@/services/dates';
import { dayjs } from '@/services/dates/dayjs';
import type { Employee, EmployeeShift } from '@/state';
import { getToday } from '@/ui/calendar/period';
import { useRequestValues } from '../useRequestValues';
import { addHours, HOURS_OF_DAY, hoursOf } from './leaveHours';
import { type DayOffKind, isSeveralDays, type LeaveType } from './leaveTypes';

interface Leave {
  readonly kind?: DayOffKind;
  readonly leaveType?: LeaveType;
  readonly start_date: string;
  readonly end_date: string;
  readonly start_time: string;
  readonly end_time: string;
  readonly shifts: readonly EmployeeShift[];
  readonly hours: number;
  readonly successor?: Employee;
  readonly tel: string;
  readonly content: string;
  readonly reason: string;
}

const now = () => dayjs().format('HH:mm');

/** When a leave of this kind is over that begins then. */
const endOf = (start: string, hours: number, kind?: DayOffKind) =>
  addHours(start, hours * Number(kind?.number_day ?? 1));

/** A part of the day begins with its shift, or at once while that is running. */
function startIn({ start_time = '', end_time = '' }: EmployeeShift) {
  const moment = toServerTime(new Date());
  return (start_time < moment && moment < end_time ? moment : start_time).slice(11, 16);
}

/** The leave that a form asks for. What is chosen proposes the rest: a shift, when a part of the day is over. */
export function useLeave() {
  const { values, change, text } = useRequestValues<Leave>(() => ({
    start_date: getToday(),
    end_date: getToday(),
    start_time: now(),
    end_time: now(),
    shifts: [],
    hours: HOURS_OF_DAY,
    tel: '',
    content: '',
    reason: '',
  }));
  const { kind, start_date, end_date, start_time, end_time, hours } = values;

  return {
    values,
    change,
    text,
    chooseKind(chosen: DayOffKind) {
      const today = getToday();
      change({
        kind: chosen,
        shifts: [],
        ...(isSeveralDays(chosen)
          ? { end_date: [start_date, today].sort().at(-1) }
          : { end_date: start_date, end_time: endOf(start_time, hours, chosen) }),
      });
    },
    chooseStart: (day: string) =>
      change({
        start_date: day,
        shifts: [],
        end_date: isSeveralDays(kind) && end_date > day ? end_date : day,
      }),
    chooseEnd: (day: string) => change({ end_date: day, shifts: [] }),
    chooseShifts(chosen: readonly EmployeeShift[]) {
      const [first] = chosen;
      if (!first) return;
      const length = hoursOf(first);
      const start = startIn(first);
      change({ shifts: chosen, hours: length, start_time: start, end_time: endOf(start, length, kind) });
    },
    chooseStartTime: (time: string) =>
      change({ start_time: time, end_time: end_time > time ? end_time : endOf(time, hours, kind) }),
  };
}
