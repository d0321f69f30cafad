/*
 * Turns the loose data of a notification into the props of the dashboard screen, or undefined if
 * the source or the dashboard's id can't be read.
 */
import { readId } from '@/services/navigation/screenTable';
import type { DashboardProps } from './props';

/** The dashboard that a notification names. */
export function readDashboard(data: Readonly<Record<string, unknown>>): DashboardProps | undefined {
  const { source, customized_dashboard_id, in_dashboard, params } = data;
  const dashboard = readId({ id: customized_dashboard_id });
  if (typeof source !== 'string' || !dashboard) return;
  const group = readId({ id: (params as DashboardProps['params'] | null)?.group_id });
  // Number comes first, so that "0" counts as false.
  return {
    source,
    customized_dashboard_id: dashboard.id,
    in_dashboard: Boolean(Number(in_dashboard)),
    params: group && { group_id: group.id },
  };
}
