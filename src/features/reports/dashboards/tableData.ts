import type { Id } from '@/state';
import { type ChartReportData, type CustomizedChart, keyOf } from './records';

export interface TableRow {
  readonly id?: Id;
  readonly name: string;
  /** By series; one that lacks the row has no value. */
  readonly cells: readonly unknown[];
}

/** A row for each category, in the order in which they first appear, with a value of each series. */
export function toTableRows(chart: CustomizedChart, items: ChartReportData): readonly TableRow[] {
  const key = keyOf(chart.measure_field);
  const rows = new Map<Id | undefined, { readonly name: string; readonly cells: unknown[] }>();
  items.forEach(({ data = [] }, at) => {
    for (const point of data) {
      const row = rows.get(point.id) ?? { name: String(point.name || point.title || ''), cells: [] };
      row.cells[at] = point[key] || 0;
      rows.set(point.id, row);
    }
  });
  return [...rows].map(([id, row]) => ({ id, ...row }));
}
