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
      const length = hours * Number(chosen.number_day ?? 1);
      change({
        kind: chosen,
        shifts: [],
        ...(isSeveralDays(chosen)
          ? { end_date: [start_date, today].sort().at(-1) }
          : { end_date: start_date, end_time: addHours(start_time, length) }),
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
      const start = start_date === getToday() ? now() : (first.start_time ?? '').slice(11, 16);
      change({
        shifts: chosen,
        hours: length,
        start_time: start,
        end_time: addHours(start, length * Number(kind?.number_day ?? 1)),
      });
    },
    chooseStartTime: (time: string) =>
      change({ start_time: time, end_time: end_time < time ? time : end_time }),
  };
}
