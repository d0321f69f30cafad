import type { ReactNode } from 'react';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/lists';
import { AppButton } from '../buttons/Button';
import { FormInput } from '../form/FormInput';
import { FormTextArea } from '../form/FormTextArea';
import { useIntl } from '../intl';
import { FormPage } from '../pages/FormPage';
import { type Editable, type FormCalls, type SimpleFormProps, useSimpleForm } from './useSimpleForm';

interface Props<T> extends SimpleFormProps<T>, FormCalls<T> {
  /** The label of the name field. */
  readonly label?: string;
  /** Rows above the name field. */
  readonly addition?: (change: (part: Partial<T>) => void) => ReactNode;
}

/** A form for records that consist of a name and a note. */
export function SimpleFormScreen<T extends Editable>({ label, addition, ...form }: Props<T>) {
  const { formatMessage } = useIntl();
  const { item, isNew, busy, isRefused, button, change, confirmDelete } = useSimpleForm<T>(form);
  const deletion = (
    <AppButton borderedError disabled={busy} label={formatMessage(Common.delete)} onPress={confirmDelete} />
  );
  return (
    <FormPage {...form} isRefused={isRefused} buttons={[button]} end={!isNew && deletion}>
      {addition?.(change)}
      <FormInput
        required
        label={label ?? formatMessage(Messages.name)}
        placeholder={formatMessage(Messages.enter_text)}
        value={item.name ?? ''}
        onChangeText={name => change({ name })}
      />
      <FormTextArea
        rowSpan={4}
        label={formatMessage(Messages.note)}
        placeholder={formatMessage(Messages.please_type)}
        value={item.description ?? ''}
        onChangeText={description => change({ description })}
      />
    </FormPage>
  );
}
