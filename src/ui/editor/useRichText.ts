import { useRef, useState } from 'react';
import { answering } from '../dialogs/answering';
import { useClosing } from '../dialogs/useClosing';
import { useUnsaved } from '../useUnsaved';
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
  const [isChanged, setChanged] = useState(false);
  useUnsaved(isChanged);
  const [formats, setFormats] = useState<readonly Format[]>([]);

  const answer = answering(id);
  const { busy, closeAfter } = useClosing(id);
  const save = answer(() => closeAfter(() => onDoneEditing(changed.current ?? initialContentHTML)));
  const leave = answer();

  function onMessage({ html, formats: active, leaves }: Told) {
    if (active) setFormats(active);
    if (html !== undefined) {
      changed.current = html;
      setChanged(true);
      onChange?.(html);
    }
    if (leaves) leave();
  }
  return { formats, busy, save, leave, onMessage };
}
