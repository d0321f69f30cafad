import type { MessageEntry } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/employees';
import { FormDatePicker } from '@/ui/form/FormDatePicker';
import { FormInput, type FormInputProps } from '@/ui/form/FormInput';
import { useIntl } from '@/ui/intl';
import { SectionTitle } from '@/ui/SectionTitle';
import { ChoiceField } from './ChoiceField';
import { ContactField } from './ContactField';
import { choices } from './choices';
import type { EmployeeForm } from './useEmployeeForm';

interface Props {
  readonly form: EmployeeForm;
}

interface TextProps extends Props, Pick<FormInputProps, 'required' | 'error'> {
  readonly name: 'name' | 'identification' | 'address';
  readonly label: MessageEntry;
  readonly placeholder?: MessageEntry;
}

function TextField({ form, name, label, placeholder = label, ...field }: TextProps) {
  const { formatMessage } = useIntl();
  return (
    <FormInput
      {...field}
      label={formatMessage(label)}
      placeholder={formatMessage(placeholder)}
      disabled={!form.canEdit}
      value={form.shown[name]}
      onChangeText={text => form.edit({ [name]: text })}
    />
  );
}

/** Vietnamese users are reached by phone, others by e-mail. */
const useContactOrder = () =>
  useIntl().formatMessage(Common.locale) === 'vi'
    ? (['phone', 'email'] as const)
    : (['email', 'phone'] as const);

/** The fields that a new employee needs. */
export function MainFields({ form }: Props) {
  const [first] = useContactOrder();
  return (
    <>
      <TextField
        required
        error={form.errors.name}
        form={form}
        name="name"
        label={Common.full_name}
        placeholder={Messages.full_name_placeholder}
      />
      <ContactField form={form} kind={first} />
    </>
  );
}

function BirthdayField({ form: { shown, edit, canEdit } }: Props) {
  const { formatMessage } = useIntl();
  return (
    <FormDatePicker
      label={formatMessage(Common.birthday)}
      placeholder={formatMessage(Messages.birthday_placeholder)}
      disabled={!canEdit}
      date={shown.birthday}
      outputFormat="YYYY-MM-DD 00:00:00"
      onDateChange={birthday => edit({ birthday })}
    />
  );
}

export function DetailFields({ form }: Props) {
  const { formatMessage } = useIntl();
  const [, second] = useContactOrder();
  return (
    <>
      <ContactField form={form} kind={second} />
      <TextField form={form} name="identification" label={Messages.add_employee_form__identification} />
      <BirthdayField form={form} />
      <TextField form={form} name="address" label={Common.address} />
      <SectionTitle title={formatMessage(Common.company_profile)} />
      {choices.map(choice => (
        <ChoiceField key={choice.name} form={form} choice={choice} />
      ))}
    </>
  );
}
