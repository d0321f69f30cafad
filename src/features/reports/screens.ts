import type { ScreenTable } from '@/services/navigation/screenTable';

export const screens: ScreenTable = {
  TAB_REPORT: () => import('./system/ReportMenu'),
  LIST_REPORT: () => import('./system/ReportList'),
  CHART_REPORT: () => import('./system/ChartReport'),
};
