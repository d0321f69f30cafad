import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/shiftForm';
import { asText, type Fields } from '@/records/changeRecord';
import { getLocalTimezone } from '@/services/dates/formats';
import { formatCode } from '@/services/words/text';
import type { ElementItem, Unit } from '@/state';
import { formatBreakHours, formatDefinitionHours } from '../definitionHours';
import type { BreakTime, SentTimeSpan, ShiftAssignment, ShiftBody, TimeSpan } from '../records';

const GENERATION = 'generate_from_start_of_month';

/** What the form of a shift holds. */
export interface ShiftValues {
  readonly name: string;
  /** Missing on old shifts, which keep the service's. */
  readonly timezone?: string;
  readonly span: TimeSpan;
  readonly branches: readonly Unit[];
  /** 0 for Monday. */
  readonly days: readonly number[];
  readonly breaks: readonly BreakTime[];
}

export const shiftFields: Fields<ShiftValues> = {
  name: [Common.shift_name, asText],
  timezone: [Common.timezone, asText],
  span: [Common.time, formatDefinitionHours],
  branches: 'list',
  days: 'list',
  // Two people's breaks could overlap.
  breaks: [Messages.add_break_time, breaks => breaks.map(formatBreakHours).join(', ')],
};

/** The detail has what lists leave out, but not all that they have. */
export const complete = (listed: ShiftAssignment, detail: ShiftAssignment): ShiftAssignment => ({
  ...listed,
  ...detail,
  shift: { ...listed.shift, ...detail.shift },
});

export function toValues(known?: ShiftAssignment): ShiftValues {
  const { name = '', timezone, break_times, ...shift } = known?.shift ?? {};
  const { start_hour_obj, start_minute_obj, end_hour_obj, end_minute_obj }: TimeSpan = shift;
  return {
    name,
    timezone: known ? timezone : getLocalTimezone(),
    span: { start_hour_obj, start_minute_obj, end_hour_obj, end_minute_obj },
    branches: known?.branches?.map(({ value, label }) => ({ id: value, name: label })) ?? [],
    days: known?.assignments?.flatMap((isOn, day) => (isOn ? day : [])) ?? [],
    breaks: break_times ?? [],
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

/** `known` is the one that is changed. */
export function toBody(values: ShiftValues, known?: ShiftAssignment): ShiftBody {
  const shift = known?.shift;
  const branch_ids = values.branches.map(({ id }) => id);
  return {
    shift: {
      ...toSent(values.span),
      status: 1,
      coefficient: String(shift?.coefficient || 1),
      name: values.name.trim(),
      shift_key: formatCode(values.name.trim()),
      type: 'shift_working',
      timezone: values.timezone,
      branch_ids,
      ...(shift && { id: shift.id, is_overtime_shift: shift.is_overtime_shift ?? false }),
    },
    shift_assignment: {
      branch_ids,
      assignments: Array.from({ length: 7 }, (_, day) => (values.days.includes(day) ? 1 : 0)),
      generate_timekeeping_type: known?.generate_timekeeping_type_obj?.key ?? GENERATION,
      ...(known && { id: known.id }),
    },
    break_times: values.breaks.map(rest => ({ ...toSent(rest), type: rest.type })),
  };
}
