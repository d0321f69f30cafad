import { type ScreenTable, withProps } from '@/services/navigation/screenTable';

const employees = () => import('./employees/Employees');
const unitList = () => import('./units/UnitList');
const unitForm = () => import('./units/UnitForm');

export const screens = {
  TAB_EMPLOYEES: employees,
  ADD_EMPLOYEE_TO_SHIFT: withProps(employees, { isNormalList: true, backButton: true }),
  ADD_EMPLOYEE: () => import('./employees/AddEmployee'),

  TAB_ACCOUNT_MANAGE_TOOL: () => import('./tools/ManagerTools'),
  LIST_MENU: () => import('./tools/ListMenu'),
  REGION_LIST_SCREEN: withProps(unitList, { kind: 'region' }),
  BRANCH_LIST_SCREEN: withProps(unitList, { kind: 'branch' }),
  DEPARTMENT_LIST_SCREEN: withProps(unitList, { kind: 'department' }),
  POSITION_LIST_SCREEN: withProps(unitList, { kind: 'position' }),
  REGION_FORM_SCREEN: withProps(unitForm, { kind: 'region' }),
  BRANCH_FORM_SCREEN: () => import('./units/BranchForm'),
  DEPARTMENT_FORM_SCREEN: withProps(unitForm, { kind: 'department' }),
  POSITION_FORM_SCREEN: withProps(unitForm, { kind: 'position' }),
} satisfies ScreenTable;
