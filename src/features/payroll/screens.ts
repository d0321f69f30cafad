import type { ScreenTable } from '@/services/navigation/screenTable';

export const screens: ScreenTable = {
  SALARY_TABLE_LIST: { load: () => import('./payslips/PayslipList'), read: () => ({}) },
  VIEW_TEMPORARY_SALARY: () => import('./payslips/Payslip'),
};
