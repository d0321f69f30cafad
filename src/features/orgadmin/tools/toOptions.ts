import type { ReactNode } from 'react';
import type { MessageCatalog, MessageEntry } from '@/messages/catalogue';
import { isRegistered } from '@/platform/navigation';
import type { ScreenId } from '@/services/navigation';
import type { MenuOption } from './ListMenu';

export interface ToolRow {
  readonly message: MessageEntry;
  readonly icon: ReactNode;
  readonly privilegeKey: string;
  /** Every screen that pressing the row leads through. The row only shows if all of them exist. */
  readonly screens: readonly ScreenId[];
  readonly open: () => unknown;
}

export const toOptions = (
  rows: readonly ToolRow[],
  { formatMessage }: MessageCatalog,
): readonly MenuOption[] =>
  rows
    .filter(({ screens }) => screens.every(isRegistered))
    .map(({ message, icon, privilegeKey, open }) => ({
      title: formatMessage(message),
      icon,
      privilegeKey,
      function: open,
    }));
