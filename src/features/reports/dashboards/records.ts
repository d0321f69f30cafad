import type { Id } from '@/state';

export interface CustomizedDashboard {
  readonly id: Id;
  readonly title?: string;
  readonly description?: string;
  readonly is_favorite?: boolean | number;
  readonly created_user_obj?: { readonly id?: Id; readonly name?: string } | null;
}

/** What can be measured, in groups. */
export interface MeasureOption {
  readonly key?: string;
  readonly title?: string;
  readonly children?: readonly MeasureOption[] | null;
}

export interface Measure {
  readonly key?: string;
  readonly title?: string;
  readonly is_payroll?: boolean | number;
}

/** Chosen values of a filter, or a period. */
export type ChartFilter =
  | string
  | {
      readonly keys?: readonly (string | number)[];
      readonly exclude?: boolean | number;
      readonly [field: string]: unknown;
    }
  | null;

/** A chart that somebody in the company has put together. */
export interface CustomizedChart {
  readonly id: Id;
  /** Others than "number", "bar", "pie" and "table" are not shown on phones. */
  readonly type?: string;
  readonly title?: string;
  readonly source?: string;
  readonly filters?: Readonly<Record<string, ChartFilter | undefined>> | null;
  readonly start_date?: string;
  readonly end_date?: string;
  readonly group_field?: string | null;
  readonly sub_group_field?: string;
  readonly calculate_type?: string;
  readonly measure_field?: Measure | string;
  readonly extra_measure_fields?: readonly Measure[] | null;
  readonly extra_group_fields?: readonly string[] | null;
  readonly color?: string;
  readonly configs?: { readonly is_stacked?: unknown; readonly is_horizontal?: unknown } | null;
}

/** A category, with its value under the key of the measure. */
export interface ChartReportPoint {
  readonly id?: Id;
  readonly title?: string | number;
  readonly name?: string | number;
  readonly color?: string;
  readonly [measure: string]: unknown;
}

interface ChartReportSeries {
  readonly title?: string;
  readonly name?: string;
  readonly color?: string;
  readonly data?: readonly ChartReportPoint[];
  /** For charts of a single number. */
  readonly total?: string | number;
}

export type ChartReportData = readonly ChartReportSeries[];

export const keyOf = (measure: CustomizedChart['measure_field']) =>
  (typeof measure === 'string' ? measure : measure?.key) ?? '';
