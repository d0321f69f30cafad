import { gotoRoute, type ScreenProps } from '@/services/navigation';
import { askOnScreen } from '@/services/notices/ask';
import type { Employee, Unit } from '@/state';
import type { Option } from './lists/options';
import type { PickerList } from './lists/Picker';
import type { Query } from './lists/usePages';

/** Questions that close themselves. All resolve to undefined if the user goes back. */

export const chooseRow = <T extends Option>(list: PickerList, selectedItem?: T | null) =>
  askOnScreen<T>(onSelectItem => gotoRoute('PICKER', { ...list, selectedItem, onSelectItem }));

export const chooseRows = <T extends Option>(list: PickerList, selectedItem: readonly T[]) =>
  askOnScreen<readonly T[]>(onSelectItem =>
    gotoRoute('PICKER', { ...list, multiSelect: true, selectedItem, onSelectItem }),
  );

/** Which people are listed: all that the user may see or, with `api` or `params`, others. */
export type StaffList = Omit<
  ScreenProps['ADD_EMPLOYEE_TO_SHIFT'],
  'onItemSelect' | 'multiSelect' | 'selectedEmployees' | 'onMultiSelectDone' | 'isNormalList' | 'isViewList'
>;

export const chooseEmployee = (list?: StaffList) =>
  askOnScreen<Employee>(onItemSelect => gotoRoute('ADD_EMPLOYEE_TO_SHIFT', { ...list, onItemSelect }));

export const chooseEmployees = (selectedEmployees: readonly Employee[], list?: StaffList) =>
  askOnScreen<readonly Employee[]>(onMultiSelectDone =>
    gotoRoute('ADD_EMPLOYEE_TO_SHIFT', { ...list, multiSelect: true, selectedEmployees, onMultiSelectDone }),
  );

/** The screens that list what the company is made of. */
export const unitScreens = {
  region: 'FILTER_REGION',
  branch: 'FILTER_BRANCH',
  department: 'FILTER_DEPARTMENT',
  position: 'FILTER_POSITION',
} as const;
export type UnitKind = keyof typeof unitScreens;

export const chooseUnit = (kind: UnitKind, selectedItem?: Partial<Unit>, params?: Query) =>
  askOnScreen<Unit>(onItemSelect => gotoRoute(unitScreens[kind], { selectedItem, params, onItemSelect }));

export const chooseUnits = (kind: UnitKind, selectedItems: readonly Unit[], params?: Query) =>
  askOnScreen<readonly Unit[]>(onItemSelect =>
    gotoRoute(unitScreens[kind], { multi: true, selectedItems, params, onItemSelect }),
  );
