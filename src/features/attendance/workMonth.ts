import { presentRows } from '@/state/rows';
import type { WorkDayShift } from './props';

/** An employee's shifts in a period. */
export interface WorkMonth {
  /** By day. The keys may contain a time after the day. */
  readonly shifts?: Readonly<Record<string, readonly WorkDayShift[]>>;
  readonly meta?: { readonly type?: string };
}

export interface WorkDay {
  /** "YYYY-MM-DD" */
  readonly day: string;
  readonly shifts: readonly WorkDayShift[];
}

/** In the order of the service. */
export const toWorkDays = ({ shifts = {} }: WorkMonth): readonly WorkDay[] =>
  Object.entries(shifts).map(([time, ofDay]) => ({ day: time.slice(0, 10), shifts: presentRows(ofDay) }));

/** The service is still preparing the period. */
export const isBuilding = ({ meta }: WorkMonth) => meta?.type === 'need_building_shift';
