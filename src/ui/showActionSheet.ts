import { getIntl, type MessageEntry } from '@/messages/catalogue';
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

interface Action {
  readonly label: MessageEntry;
  /** Without one, the user can't do this, and it isn't offered. */
  readonly onPress?: (() => unknown) | false;
  /** It destroys something. */
  readonly isDanger?: boolean;
}

/** Offers what can be done here, and does what the user chooses. */
export async function offerActions(actions: readonly Action[]) {
  const offered = actions.filter(({ onPress }) => onPress);
  const chosen = await showActionSheet({
    options: offered.map(({ label }) => getIntl().formatMessage(label)),
    destructiveIndex: offered.findIndex(({ isDanger }) => isDanger),
  });
  const { onPress } = offered[chosen ?? -1] ?? {};
  if (onPress) await onPress();
}
