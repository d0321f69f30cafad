import { gotoRoute } from '@/services/navigation';
import { askOnScreen } from '@/services/notices/ask';
import type { Option } from './options';
import type { PickerList } from './Picker';

/** Questions that close themselves. All resolve to undefined if the user goes back. */

export const chooseRow = <T extends Option>(list: PickerList, selectedItem?: T | null) =>
  askOnScreen<T>(onSelectItem => gotoRoute('PICKER', { ...list, selectedItem, onSelectItem }));

export const chooseRows = <T extends Option>(list: PickerList, selectedItem: readonly T[]) =>
  askOnScreen<readonly T[]>(onSelectItem =>
    gotoRoute('PICKER', { ...list, multiSelect: true, selectedItem, onSelectItem }),
  );
