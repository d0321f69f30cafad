import type { DashboardProps } from './props';

const isId = (value: unknown): value is string | number =>
  (typeof value === 'string' && value !== '') || typeof value === 'number';

/** The dashboard that a notification names. */
export function readDashboard(data: Readonly<Record<string, unknown>>): DashboardProps | undefined {
  const { source, customized_dashboard_id, in_dashboard, params } = data;
  if (typeof source !== 'string' || !isId(customized_dashboard_id)) return;
  const group_id = (params as DashboardProps['params'] | null)?.group_id;
  return {
    source,
    customized_dashboard_id,
    in_dashboard: Boolean(Number(in_dashboard)),
    params: isId(group_id) ? { group_id } : undefined,
  };
}
