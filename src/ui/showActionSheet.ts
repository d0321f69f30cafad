import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { systemActionSheet } from '@/platform/dialogs/actionSheet';
import type { ActionSheet, ShowActionSheet } from '@/platform/dialogs/actionSheet.types';
import { makeRoom } from '@/services/notices';
import { ask } from '@/services/notices/ask';

const showOurs: ShowActionSheet = (sheet, cancelLabel) =>
  ask<number>('ACTION_SHEET', { ...sheet, cancelLabel });

/** Resolves to the index of the option that the user chose; undefined if they cancelled. */
export function showActionSheet(sheet: ActionSheet) {
  makeRoom();
  return (systemActionSheet ?? showOurs)(sheet, getIntl().formatMessage(Messages.cancel));
}
