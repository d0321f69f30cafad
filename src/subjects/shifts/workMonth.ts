import type { WorkDayShift, WorkMonth } from '@/state';
import { presentRows } from '@/state/rows';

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

/** The service is still preparing the period. */
export const isBuilding = ({ meta }: WorkMonth) => meta?.type === 'need_building_shift';
