import type { ReactNode } from 'react';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/lists';
import { asText, type Fields } from '@/records/changeRecord';
import type { Id } from '@/state';
import { AppButton } from '@/ui/buttons/Button';
import { FormInput } from '@/ui/form/FormInput';
import { FormTextArea } from '@/ui/form/FormTextArea';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';
import { type FormCalls, type Shape, type SimpleFormProps, useSimpleForm } from './useSimpleForm';

export interface Basics {
  readonly name?: string;
  readonly description?: string;
}

export const basicFields: Fields<Basics> = {
  name: [Messages.name, asText],
  description: [Messages.note, asText],
};
export const toBasics = ({ name, description }: Basics): Basics => ({ name, description });

interface Props<T, V> extends SimpleFormProps<T>, FormCalls<T>, Shape<T, V> {
  /** The label of the name field. */
  readonly label?: string;
  /** Rows above the name field. */
  readonly addition?: (form: {
    readonly values: V;
    readonly change: (part: Partial<V>) => void;
  }) => ReactNode;
}

/** A form for records that consist of a name and a note. */
export function SimpleFormScreen<T extends { readonly id: Id }, V extends Basics>({
  label,
  addition,
  ...opened
}: Props<T, V>) {
  const { formatMessage } = useIntl();
  const name = label ?? formatMessage(Messages.name);
  const form = useSimpleForm({ ...opened, fields: { ...opened.fields, name: [name, asText] } });
  const { values, isNew, busy, confirmDelete } = form;
  const change = form.change as (part: Basics) => void;
  const deletion = (
    <AppButton borderedError disabled={busy} label={formatMessage(Common.delete)} onPress={confirmDelete} />
  );
  return (
    <FormPage
      componentId={opened.componentId}
      title={opened.title}
      asksToClose={form.asksToClose}
      isRefused={form.isRefused}
      buttons={[form.button]}
      end={!isNew && deletion}
    >
      {addition?.(form)}
      <FormInput
        required
        label={name}
        placeholder={formatMessage(Messages.enter_text)}
        value={values.name ?? ''}
        onChangeText={typed => change({ name: typed })}
      />
      <FormTextArea
        rowSpan={4}
        label={formatMessage(Messages.note)}
        placeholder={formatMessage(Messages.please_type)}
        value={values.description ?? ''}
        onChangeText={description => change({ description })}
      />
    </FormPage>
  );
}
