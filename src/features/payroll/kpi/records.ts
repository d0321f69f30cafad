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

export const isConfirmed = ({ status }: { readonly status?: Value }) => Number(status) === 1;

export const withWeight = ({ name, proportion }: Pick<KpiGroup, 'name' | 'proportion'>) =>
  Number(proportion) ? `${name} (${proportion}%)` : name;
