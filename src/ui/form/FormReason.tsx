import { Messages } from '@/messages/common';
import { useIntl } from '../intl';
import type { FormInputProps } from './FormInput';
import { FormTextArea } from './FormTextArea';

/** Why somebody asks for something. */
export function FormReason(input: Omit<FormInputProps, 'label' | 'placeholder' | 'required'>) {
  const { formatMessage } = useIntl();
  return (
    <FormTextArea
      required
      label={formatMessage(Messages.reason)}
      placeholder={formatMessage(Messages.type_reason)}
      {...input}
    />
  );
}
