import type { WorkDayShift, WorkMonth } from '@/state';
import { isSameId, presentRows } from '@/state/rows';

export interface WorkDay {
  /** "YYYY-MM-DD" */
  readonly day: string;
  readonly shifts: readonly WorkDayShift[];
}

/** In the order of the service, which may number the shifts of a day in place of listing them. */
export const toWorkDays = ({ shifts }: WorkMonth): readonly WorkDay[] =>
  Object.entries(shifts ?? {}).map(([time, ofDay = []]) => ({
    day: time.slice(0, 10),
    shifts: presentRows(Object.values(ofDay)),
  }));

/** With what was just stored of one of its shifts. */
export const withShift = (month: WorkMonth, stored: WorkDayShift): WorkMonth => ({
  ...month,
  shifts: Object.fromEntries(
    Object.entries(month.shifts ?? {}).map(([time, ofDay = []]) => [
      time,
      presentRows(Object.values(ofDay)).map(shift =>
        isSameId(shift.id, stored.id) ? { ...shift, ...stored } : shift,
      ),
    ]),
  ),
});

/** The service is still preparing the period. */
export const isBuilding = ({ meta }: WorkMonth) => meta?.type === 'need_building_shift';
