import { getLocalTimezone } from '@/services/dates/formats';
import { formatCode } from '@/services/words/text';
import type { ElementItem, Unit } from '@/state';
import type {
  BreakTime,
  SentTimeSpan,
  ShiftAssignment,
  ShiftBody,
  ShiftDefinition,
  TimeSpan,
} from '../records';

const GENERATION = 'generate_from_start_of_month';

/** What the form of a shift holds. */
export interface ShiftValues extends TimeSpan {
  readonly name: string;
  /** Missing on old shifts, which keep the service's. */
  readonly timezone?: string;
  readonly branches: readonly Unit[];
  /** From Monday to Sunday. */
  readonly days: readonly (0 | 1)[];
  readonly breaks: readonly BreakTime[];
  readonly coefficient: string;
  readonly generate_timekeeping_type: string;
}

/** `detail` has what lists leave out. */
export function toValues(listed?: ShiftDefinition, detail?: ShiftAssignment): ShiftValues {
  // Somebody may have changed it since the list was read.
  const shift = { ...listed, ...detail?.shift };
  return {
    ...shift,
    name: shift.name ?? '',
    timezone: detail ? detail.shift.timezone : getLocalTimezone(),
    branches: detail?.branches?.map(({ value, label }) => ({ id: value, name: label })) ?? [],
    days: Array.from({ length: 7 }, (_, at) => (detail?.assignments?.[at] ? 1 : 0)),
    breaks: detail?.shift.break_times ?? [],
    coefficient: String(shift.coefficient || 1),
    generate_timekeeping_type: detail?.generate_timekeeping_type_obj?.key ?? GENERATION,
  };
}

type TimeField = keyof TimeSpan;
const timeFields = ['start_hour_obj', 'start_minute_obj', 'end_hour_obj', 'end_minute_obj'] as const;

export const isComplete = (span: TimeSpan) => timeFields.every(field => span[field]);

const idOf = (item?: ElementItem) => item?.id ?? '';
const toSent = (span: Readonly<Partial<Record<TimeField, ElementItem>>>): SentTimeSpan => ({
  start_hour_id: idOf(span.start_hour_obj),
  start_minute_id: idOf(span.start_minute_obj),
  end_hour_id: idOf(span.end_hour_obj),
  end_minute_id: idOf(span.end_minute_obj),
});

/** Of a known shift `assignment` is what is changed. */
export function toBody(values: ShiftValues, assignment?: ShiftAssignment): ShiftBody {
  const shift = assignment?.shift;
  const branch_ids = values.branches.map(({ id }) => id);
  return {
    shift: {
      ...toSent(values),
      status: 1,
      coefficient: values.coefficient,
      name: values.name.trim(),
      shift_key: formatCode(values.name.trim()),
      type: 'shift_working',
      timezone: values.timezone,
      branch_ids,
      ...(shift && { id: shift.id, is_overtime_shift: shift.is_overtime_shift ?? false }),
    },
    shift_assignment: {
      branch_ids,
      assignments: values.days,
      generate_timekeeping_type: values.generate_timekeeping_type,
      ...(assignment && { id: assignment.id }),
    },
    break_times: values.breaks.map(rest => ({ ...toSent(rest), type: rest.type })),
  };
}
