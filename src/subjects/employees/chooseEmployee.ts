import { gotoRoute, type ScreenProps } from '@/services/navigation';
import { askOnScreen } from '@/services/notices/ask';
import type { Employee } from '@/state';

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
