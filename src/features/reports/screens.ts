/*
 * Ties route names to the report screens, each with a dynamic import as its loader, so a screen's
 * module is fetched when its loader runs. Some entries add `read`, which decides who may open the
 * screen.
 */
import { forLeaders, forManagers, type ScreenTable } from '@/services/navigation/screenTable';
import { PrivilegeKeys } from '@/services/session/privilegeKeys';
import { readDashboard } from './readDashboard';

export const screens = {
  TAB_REPORT: {
    load: () => import('./system/ReportMenu'),
    read: forManagers,
    right: PrivilegeKeys.REPORT_BUTTON,
  },
  LIST_REPORT: () => import('./system/ReportList'),
  CHART_REPORT: () => import('./system/ChartReport'),

  DASH_BOARD_LIST: () => import('./dashboards/DashboardList'),
  MY_REPORT_VIEW: {
    load: () => import('./dashboards/Dashboard'),
    // `readDashboard` runs only after `forManagers()` has passed; otherwise its falsy result is
    // the answer.
    read: data => forManagers() && readDashboard(data),
  },

  TAB_DASHBOARD: { load: () => import('./system/TodayCounts'), read: forLeaders },
  WORKING_REPORT: { load: () => import('./working/WorkingReport'), read: forLeaders },
} satisfies ScreenTable;
