import { gotoRoute } from '@/services/navigation';
import { askOnScreen } from '@/services/notices/ask';
import type { ChosenShift } from './useHelpList';

/** Undefined if the user goes back. */
export const chooseShift = (selectedItem?: ChosenShift) =>
  askOnScreen<ChosenShift>(onItemSelect => gotoRoute('FILTER_SHIFT', { selectedItem, onItemSelect }));
