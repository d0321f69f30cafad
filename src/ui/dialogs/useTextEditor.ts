import { useState } from 'react';
import { Messages } from '@/messages/dialogs';
import { back } from '@/services/navigation';
import { useIntl } from '../intl';
import { showActionSheet } from '../showActionSheet';
import { useUnsaved } from '../useUnsaved';
import { answering } from './answering';
import { useClosing } from './useClosing';

export interface TextEditorProps {
  readonly value?: string;
  /** Called on every change, and with the original text if the changes are discarded. */
  readonly onChange: (text: string) => void;
  /** May resolve to false, which keeps the dialog open. */
  readonly onSave: (text: string) => unknown;
}

/** Leaving with unsaved changes always asks whether to save or discard them. */
export function useTextEditor({ value = '', onChange, onSave }: TextEditorProps, componentId: string) {
  const { formatMessage } = useIntl();
  const [text, setText] = useState(value);

  function type(next: string) {
    setText(next);
    onChange(next);
  }
  const answer = answering(componentId);
  const { busy, closeAfter } = useClosing(componentId);
  const save = answer(() => closeAfter(() => onSave(text)));
  const discard = answer(() => {
    onChange(value);
    back(componentId);
  });
  async function ask() {
    const options = [formatMessage(Messages.save_todo), formatMessage(Messages.discard_change)];
    const choice = await showActionSheet({ options, destructiveIndex: 1 });
    if (choice === 0) save();
    if (choice === 1) discard();
  }
  useUnsaved(text !== value, { ask });

  return { text, busy, type, save, leave: answer() };
}
