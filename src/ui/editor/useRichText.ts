import { useRef, useState } from 'react';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/editor';
import { back } from '@/services/navigation';
import { showSystemConfirm } from '@/services/overlays';
import { answering } from '../dialogs/answering';
import { useIntl } from '../intl';
import { useBackKey } from '../useBackKey';
import type { Told } from './editing';
import type { Format } from './formats';

export interface RichTextProps {
  readonly initialContentHTML?: string;
  /** Told of each change. */
  readonly onChange?: (html: string) => void;
  /** Told once, after the dialog has closed. */
  readonly onDoneEditing: (html: string) => void;
}

/** What was changed is thrown away only after a question; what wasn't is saved exactly as it came. */
export function useRichText({ initialContentHTML = '', onChange, onDoneEditing }: RichTextProps, id: string) {
  const { formatMessage } = useIntl();
  // No state: a press may follow the last letter before anything is drawn anew.
  const changed = useRef<string>(undefined);
  const [formats, setFormats] = useState<readonly Format[]>([]);

  const answer = answering(id);
  const save = answer(() => {
    back(id);
    onDoneEditing(changed.current ?? initialContentHTML);
  });
  const leave = answer(() => {
    if (changed.current === undefined) return back(id);
    showSystemConfirm({
      title: formatMessage(Common.announcement),
      content: formatMessage(Messages.are_you_sure_to, { name: formatMessage(Messages.discard) }),
      leftButtonText: formatMessage(Common.agree),
      onPressLeftButton: () => back(id),
      rightButtonText: formatMessage(Common.cancel),
      cancelable: false,
    });
  });
  useBackKey(id, leave);

  function hear({ html, formats: held, leaves }: Told) {
    if (held) setFormats(held);
    if (html !== undefined) {
      changed.current = html;
      onChange?.(html);
    }
    if (leaves) leave();
  }
  return { formats, save, leave, hear };
}
