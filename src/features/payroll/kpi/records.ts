import { formatDecimalNumberWithoutRoundUp } from '@/services/words/numbers';
import type { Id } from '@/state';

/** Numbers also come as texts. */
export type Value = number | string;

export interface Kpi {
  readonly code: string;
  readonly name: string;
  readonly unit?: string;
  /** Its weight in per cent, as everywhere here. */
  readonly proportion?: Value;
}

/** KPIs that are judged together, within a criterion. */
export interface KpiGroup {
  readonly code: string;
  readonly name: string;
  readonly proportion?: Value;
  readonly kpis?: readonly Kpi[];
}

export interface Criterion extends KpiGroup {
  /** In place of `kpis`. */
  readonly synKpis?: readonly KpiGroup[];
}

/** What a KPI result is made of. */
export interface KpiTemplate {
  readonly criteria?: readonly Criterion[];
  /** Who gives the values. */
  readonly accessors?: readonly { readonly id: Id; readonly name: string; readonly proportion?: Value }[];
}

/** What somebody has reached in one KPI. The service gets all of its fields back. */
export interface KpiImport {
  readonly value?: Value;
}

export interface ScoredEmployee {
  readonly user_obj?: { readonly name?: string };
  /** By the codes of the criterion and the KPI: "sales_revenue". */
  readonly imports?: Readonly<Record<string, KpiImport>>;
}

export interface KpiEntry {
  readonly target?: Value;
  readonly single_kpi_match?: Value;
  /** By the id of who has given them. */
  readonly sum_accessor_values?: Readonly<Record<string, { readonly value?: Value } | undefined>>;
}

export type ByCode<T> = Readonly<Record<string, T | undefined>>;

/** What the employees have reached. */
export interface KpiOutcome {
  readonly kpi_template?: KpiTemplate;
  /** Only the first one counts: the user. */
  readonly employees?: readonly {
    readonly name?: string;
    readonly final_kpi_match?: Value;
    readonly result?: ByCode<{ readonly __final__?: Value }>;
    /** By criterion and KPI, or by criterion, group and KPI. */
    readonly imports?: ByCode<ByCode<KpiEntry | ByCode<KpiEntry>>>;
  }[];
}

/** As it was entered, with four decimals at most. */
export function writeValue(value: Value = '') {
  const number = Number(value);
  return value === '' || Number.isNaN(number)
    ? String(value)
    : formatDecimalNumberWithoutRoundUp(Number(number.toFixed(4)));
}

export const isConfirmed = ({ status }: { readonly status?: Value }) => Number(status) === 1;

export const withWeight = ({ name, proportion }: Pick<KpiGroup, 'name' | 'proportion'>) =>
  Number(proportion) ? `${name} (${proportion}%)` : name;
