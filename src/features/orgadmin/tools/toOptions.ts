import type { ReactNode } from 'react';
import type { MessageCatalog, MessageEntry } from '@/messages/catalogue';
import type { MenuOption } from './ListMenu';

export interface ToolRow {
  readonly message: MessageEntry;
  readonly icon: ReactNode;
  readonly privilegeKey: string;
  readonly open: () => unknown;
}

export const toOptions = (
  rows: readonly ToolRow[],
  { formatMessage }: MessageCatalog,
): readonly MenuOption[] =>
  rows.map(({ message, icon, privilegeKey, open }) => ({
    title: formatMessage(message),
    icon,
    privilegeKey,
    function: open,
  }));
