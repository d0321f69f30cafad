import { useState } from 'react';
import { Messages } from '@/messages/dialogs';
import { back } from '@/services/navigation';
import { useIntl } from '../intl';
import { showActionSheet } from '../showActionSheet';
import { useBackKey } from '../useBackKey';
import { answering } from './answering';

export interface TextEditorProps {
  readonly value?: string;
  /** Called on every change, and with the original text if the changes are discarded. */
  readonly onChange: (text: string) => void;
  readonly onSave: (text: string) => void;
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
  const save = answer(() => {
    onSave(text);
    back(componentId);
  });
  const discard = answer(() => {
    onChange(value);
    back(componentId);
  });
  async function leave() {
    if (text === value) return back(componentId);
    const options = [formatMessage(Messages.save_todo), formatMessage(Messages.discard_change)];
    const choice = await showActionSheet({ options, destructiveIndex: 1 });
    if (choice === 0) save();
    if (choice === 1) discard();
  }
  useBackKey(componentId, leave);

  return { text, type, save, leave };
}
