import { forLeaders, type ScreenTable, withProps } from '@/services/navigation/screenTable';
import { PrivilegeKeys, type Right } from '@/services/session/privilegeKeys';
import type { UnitKind } from './units/units';

const employees = () => import('./employees/Employees');
const unitList = () => import('./units/UnitList');
const unitForm = () => import('./units/UnitForm');
const inMenu = (right: Right) => ({ read: () => ({}), right });
const units = (kind: UnitKind, right: Right) => ({ ...withProps(unitList, { kind }), ...inMenu(right) });

export const screens = {
  TAB_EMPLOYEES: { load: employees, read: () => forLeaders() && { backButton: true } },
  ADD_EMPLOYEE_TO_SHIFT: withProps(employees, { isNormalList: true, backButton: true }),
  ADD_EMPLOYEE: () => import('./employees/AddEmployee'),

  TAB_ACCOUNT_MANAGE_TOOL: {
    load: () => import('./tools/ManagerTools'),
    ...inMenu(PrivilegeKeys.ACCOUNT_MENU_MANAGEMENT_SETTING),
  },
  LIST_MENU: () => import('./tools/ListMenu'),
  REGION_LIST_SCREEN: units('region', PrivilegeKeys.ACCOUNT_COMPANY_REGION),
  BRANCH_LIST_SCREEN: units('branch', PrivilegeKeys.ACCOUNT_COMPANY_BRANCH),
  DEPARTMENT_LIST_SCREEN: units('department', PrivilegeKeys.ACCOUNT_COMPANY_DEPARTMENT),
  POSITION_LIST_SCREEN: units('position', PrivilegeKeys.ACCOUNT_COMPANY_POSITION),
  REGION_FORM_SCREEN: withProps(unitForm, { kind: 'region' }),
  BRANCH_FORM_SCREEN: () => import('./units/BranchForm'),
  DEPARTMENT_FORM_SCREEN: withProps(unitForm, { kind: 'department' }),
  POSITION_FORM_SCREEN: withProps(unitForm, { kind: 'position' }),
} satisfies ScreenTable;
