import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { systemActionSheet } from '@/platform/actionSheet';
import type { ActionSheet, ShowActionSheet } from '@/platform/actionSheet.types';
import { navigation, registerScreen } from '@/platform/navigation';

registerScreen('ACTION_SHEET', () => import('./dialogs/ActionSheetModal'));

let shown = 0;

const showOurs: ShowActionSheet = (sheet, cancelLabel) =>
  new Promise(resolve => {
    const id = `ACTION_SHEET-${++shown}`;
    const onSelect = (index?: number) => {
      navigation.dismissOverlay(id);
      resolve(index);
    };
    const props = { ...sheet, cancelLabel, onSelect };
    navigation.showOverlay({ id, name: 'ACTION_SHEET', props, onBack: onSelect });
  });

/** Lets the user choose one of a few things to do; undefined when none was chosen. */
export const showActionSheet = (sheet: ActionSheet) =>
  (systemActionSheet ?? showOurs)(sheet, getIntl().formatMessage(Messages.cancel));
