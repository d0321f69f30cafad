/*
 * Keeps the shifts that are offered to employees, and joins them with their kinds for lists. An
 * offer holds only the id of its kind, so `showOpenShift` needs the company's kinds to work out
 * name and times for the day.
 */
import { createPart } from './part';
import { DAY, serverTime } from './serverTime';
import type { ShiftKind } from './shifts';
import { planOn } from './shifts';

/** A shift on one day that is offered to employees. */
export interface OpenShift {
  readonly id: number;
  readonly shift_id: number;
  readonly working_day: string;
  readonly total_employees: number;
  readonly branch_ids: readonly number[];
  readonly department_ids: readonly number[];
  readonly position_ids: readonly number[];
  readonly is_draft: 0 | 1;
  /** User ids. */
  readonly registered: readonly number[];
}

/**
 * The days count from when the part is made. They don't move on at midnight.
 */
export const openShiftsOf = createPart((): OpenShift[] => {
  // All five offers share these arrays, so a registration has to replace the offer with a new
  // list, not push into this one.
  const offered = {
    branch_ids: [11, 12, 13],
    department_ids: [41, 42, 43],
    position_ids: [],
    registered: [],
  };
  const day = (ahead: number) => serverTime().add(ahead, 'day').format(DAY);
  return [
    { ...offered, id: 1, shift_id: 103, working_day: day(0), total_employees: 5, is_draft: 0 },
    { ...offered, id: 2, shift_id: 101, working_day: day(1), total_employees: 2, is_draft: 0 },
    { ...offered, id: 3, shift_id: 104, working_day: day(1), total_employees: 1, is_draft: 1 },
    { ...offered, id: 4, shift_id: 102, working_day: day(7), total_employees: 3, is_draft: 0 },
    { ...offered, id: 5, shift_id: 106, working_day: day(8), total_employees: 1, is_draft: 0 },
  ];
});

/** As lists show it. */
export function showOpenShift({ registered, shift_id, ...shift }: OpenShift, kinds: readonly ShiftKind[]) {
  const kind = kinds.find(one => one.shift_id === shift_id);
  // An empty list instead of nothing, so that `flatMap` drops offers whose kind is gone.
  if (!kind) return [];
  const { name, ...plan } = planOn(shift.working_day, kind);
  return [{ ...shift, ...plan, shift_name: name, registered_employees: registered.length }];
}
