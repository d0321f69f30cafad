import { forLeaders, readId, type ScreenTable, withProps } from '@/services/navigation/screenTable';
import { PrivilegeKeys } from '@/services/session/privilegeKeys';
import { readPartner } from './advance/readPartner';
import { readAllowances, readMonth } from './items/month';
import { readPayslip } from './payslips/readPayslip';
import { type Data, toRecord } from './readRecord';

/** For screens that load the record by its id. */
const readData = ({ data }: Data) => {
  const record = readId(toRecord(data));
  return record && { data: record };
};
const salaryAdvance = { read: () => ({}), right: PrivilegeKeys.ADVANCE_SALARY_BUTTON };

export const screens = {
  SALARY_TABLE_LIST: {
    load: () => import('./payslips/PayslipList'),
    read: () => ({}),
    right: PrivilegeKeys.PAYSLIP_BUTTON,
  },
  VIEW_TEMPORARY_SALARY: {
    load: () => import('./payslips/Payslip'),
    read: readPayslip,
    right: PrivilegeKeys.PAYSLIP_BUTTON,
  },
  ALLOWANCE: { load: () => import('./items/Allowances'), read: data => forLeaders() && readAllowances(data) },
  ADD_ALLOWANCE: () => import('./items/AllowanceForm'),
  ADD_TIME_WORK: {
    load: () => import('./items/OvertimeList'),
    read: data => forLeaders() && readMonth(data),
  },
  ADD_NEW_TIME_WORK: () => import('./items/OvertimeForm'),
  KPI_LIST: {
    load: () => import('./kpi/KpiList'),
    read: ({ isResult }) => ({ isResult: Boolean(isResult) }),
    right: PrivilegeKeys.KPI_BUTTON,
  },
  KPI_DETAIL: () => import('./kpi/KpiScoring'),
  KPI_DETAIL_RESULT: {
    load: () => import('./kpi/KpiOutcome'),
    read: readData,
    right: PrivilegeKeys.KPI_BUTTON,
  },
  PUNISH: { ...withProps(() => import('./tables/EmptyTable'), { kind: 'punish' }), read: forLeaders },
  PUNISH_DETAIL: () => import('./tables/Penalty'),
  ADVANCE_MONEY: { ...withProps(() => import('./tables/EmptyTable'), { kind: 'advance' }), read: forLeaders },
  ADVANCE_MONEY_DETAIL: () => import('./tables/AdvanceAmount'),
  TERMS_OF_SERVICE_SCREEN: { load: () => import('./advance/PartnerTerms'), read: readPartner },
  SALARY_ADVANCE_INFORMATION: { load: () => import('./advance/AdvanceHome'), ...salaryAdvance },
  MONEY_ADVANCE_SCREEN: () => import('./advance/AdvanceRequest'),
  SUPPLIER_DETAIL_SCREEN: () => import('./advance/Supplier'),
  KYC_FORM_INPUT: () => import('./advance/IdentityForm'),
  CAMERA_SALARY_ADVANCE: () => import('./advance/IdentityCamera'),
  SELECT_BANK: () => import('./advance/BankList'),
  SALARY_ADVANCE_HISTORY: { load: () => import('./advance/LoanHistory'), ...salaryAdvance },
  SALARY_ADVANCE_HISTORY_DETAIL: { load: () => import('./advance/Loan'), ...salaryAdvance, read: readData },
} satisfies ScreenTable;
