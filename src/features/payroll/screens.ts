import type { ScreenTable } from '@/services/navigation/screenTable';
import { readAllowances, readMonth } from './items/month';

export const screens: ScreenTable = {
  SALARY_TABLE_LIST: { load: () => import('./payslips/PayslipList'), read: () => ({}) },
  VIEW_TEMPORARY_SALARY: () => import('./payslips/Payslip'),
  ALLOWANCE: { load: () => import('./items/Allowances'), read: readAllowances },
  ADD_ALLOWANCE: () => import('./items/AllowanceForm'),
  ADD_TIME_WORK: { load: () => import('./items/OvertimeList'), read: readMonth },
  ADD_NEW_TIME_WORK: () => import('./items/OvertimeForm'),
  KPI_LIST: () => import('./kpi/KpiList'),
  KPI_DETAIL: () => import('./kpi/KpiScoring'),
  KPI_DETAIL_RESULT: () => import('./kpi/KpiOutcome'),
};
