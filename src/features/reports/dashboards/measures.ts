import type { MessageEntry } from '@/messages/catalogue';
import { Dashboards as Messages } from '@/messages/reports';
import { type CustomizedChart, keyOf, type MeasureOption } from './records';

const counts: Readonly<Record<string, MessageEntry>> = {
  task: Messages.task_count,
  employee: Messages.employee_count,
  recruitment: Messages.employee_count,
  request: Messages.request_count,
};

function find(options: readonly MeasureOption[], key: string): MeasureOption | undefined {
  for (const option of options) {
    const found = option.key === key ? option : find(option.children ?? [], key);
    if (found) return found;
  }
}

/** What a chart measures. Until the service has told the names, it is what most charts of this source count. */
export function getMeasureName(
  measure: CustomizedChart['measure_field'],
  source: string,
  options: readonly MeasureOption[],
): MessageEntry | string {
  if (!options.length) return counts[source] ?? Messages.unknown;
  return find(options, keyOf(measure))?.title ?? Messages.unknown;
}
