/*
 * Lists the toolbar's buttons as data, in the order in which they are shown. The toolbar draws one
 * for each entry and uses its `format` for the command.
 */
import * as icons from '@/icons/editor';
import type { MessageEntry } from '@/messages/catalogue';
import { Messages } from '@/messages/editor';
import type { Format } from './formats';

interface Button {
  readonly format: Format;
  readonly label: MessageEntry;
  readonly Icon: typeof icons.IconBold;
}

/**
 * A format may stand here only once, as it is the React key of its button. The type doesn't ask
 * for completeness: a format that is added to `Format` but not here compiles and simply has no
 * button. 'undo', 'redo' and 'line' never look pressed, because the page doesn't report them among
 * the formats at the caret.
 */
export const buttons: readonly Button[] = [
  { format: 'undo', label: Messages.undo, Icon: icons.IconUndo },
  { format: 'redo', label: Messages.redo, Icon: icons.IconRedo },
  { format: 'bold', label: Messages.bold, Icon: icons.IconBold },
  { format: 'italic', label: Messages.italic, Icon: icons.IconItalic },
  { format: 'strikethrough', label: Messages.strikethrough, Icon: icons.IconStrikethrough },
  { format: 'checkList', label: Messages.check_list, Icon: icons.IconCheckList },
  { format: 'numberedList', label: Messages.numbered_list, Icon: icons.IconNumberedList },
  { format: 'quote', label: Messages.quote, Icon: icons.IconQuote },
  { format: 'alignLeft', label: Messages.align_left, Icon: icons.IconAlignLeft },
  { format: 'alignCenter', label: Messages.align_center, Icon: icons.IconAlignCenter },
  { format: 'alignRight', label: Messages.align_right, Icon: icons.IconAlignRight },
  { format: 'code', label: Messages.code, Icon: icons.IconCode },
  { format: 'line', label: Messages.horizontal_line, Icon: icons.IconHorizontalLine },
  { format: 'textColor', label: Messages.text_color, Icon: icons.IconTextColor },
  { format: 'highlightColor', label: Messages.highlight_color, Icon: icons.IconHighlightColor },
  { format: 'heading1', label: Messages.heading_1, Icon: icons.IconHeading1 },
  { format: 'heading4', label: Messages.heading_4, Icon: icons.IconHeading4 },
];
