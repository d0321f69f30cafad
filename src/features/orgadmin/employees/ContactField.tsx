/*
 * Edits one of an employee's two contact details through the shared form. What is displayed comes
 * from the form's shown values, changes go back through edit, and both inputs are disabled when
 * the form can't be edited.
 */
import { Messages as Common } from '@/messages/common';
import { PhoneNumberInput } from '@/ui/fields/PhoneNumberInput';
import { FormInput } from '@/ui/form/FormInput';
import { useIntl } from '@/ui/intl';
import type { EmployeeForm } from './useEmployeeForm';

interface Props {
  readonly form: EmployeeForm;
  readonly kind: 'phone' | 'email';
}

/** An employee's phone number or e-mail address. */
export function ContactField({ form: { shown, phone, edit, canEdit }, kind }: Props) {
  const { formatMessage } = useIntl();
  // Number and code are stored together as one phone value, so each handler copies the other half;
  // otherwise typing a number would drop the code.
  if (kind === 'phone')
    return (
      <PhoneNumberInput
        label={formatMessage(Common.phone_number)}
        disabled={!canEdit}
        phoneNumber={shown.phone}
        updatePhoneNumber={number => edit({ phone: { ...phone, number } })}
        phoneCode={phone.code}
        updatePhoneCode={code => edit({ phone: { ...phone, code } })}
      />
    );
  return (
    <FormInput
      label={formatMessage(Common.email)}
      placeholder={formatMessage(Common.email)}
      keyboardType="email-address"
      autoCapitalize="none"
      autoCorrect={false}
      disabled={!canEdit}
      value={shown.email}
      onChangeText={email => edit({ email })}
    />
  );
}
