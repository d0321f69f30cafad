import { useRef, useState } from 'react';
import { back } from '@/services/navigation';
import { answering } from '../dialogs/answering';
import { useClosing } from '../dialogs/useClosing';
import { useBackKey } from '../useBackKey';
import { askAndDiscard } from '../useUnsaved';
import type { Told } from './editing';
import type { Format } from './formats';

export interface RichTextProps {
  readonly initialContentHTML?: string;
  readonly onChange?: (html: string) => void;
  /** May resolve to false, which keeps the dialog open. */
  readonly onDoneEditing: (html: string) => unknown;
}

/** Discarding changes needs a confirmation. A text without changes is saved exactly as it came. */
export function useRichText({ initialContentHTML = '', onChange, onDoneEditing }: RichTextProps, id: string) {
  // A ref, because "save" may be pressed before the last change has been rendered.
  const changed = useRef<string>(undefined);
  const [formats, setFormats] = useState<readonly Format[]>([]);

  const answer = answering(id);
  const { busy, closeAfter } = useClosing(id);
  const save = answer(() => closeAfter(() => onDoneEditing(changed.current ?? initialContentHTML)));
  const leave = answer(() => (changed.current === undefined ? back(id) : askAndDiscard(id)));
  useBackKey(id, leave);

  function onMessage({ html, formats: active, leaves }: Told) {
    if (active) setFormats(active);
    if (html !== undefined) {
      changed.current = html;
      onChange?.(html);
    }
    if (leaves) leave();
  }
  return { formats, busy, save, leave, onMessage };
}
