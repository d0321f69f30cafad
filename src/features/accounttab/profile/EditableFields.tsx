import { Messages as Common } from '@/messages/common';
import { Messages as Employees } from '@/messages/employees';
import { Messages } from '@/messages/profile';
import { FormButton } from '@/ui/form/FormButton';
import { FormDatePicker } from '@/ui/form/FormDatePicker';
import { FormInput } from '@/ui/form/FormInput';
import { useIntl } from '@/ui/intl';
import { offerActions } from '@/ui/showActionSheet';
import { sexOf } from './sexOf';
import type { ProfileForm } from './useProfile';

/** The personal details of a manager, who may change most of them. */
export function EditableFields({ shown, edit, errors }: ProfileForm) {
  const { formatMessage } = useIntl();
  const chooseSex = () =>
    offerActions([
      { label: Messages.male, onPress: () => edit({ sex: '1' }) },
      { label: Messages.female, onPress: () => edit({ sex: '0' }) },
      { label: Messages.other_sex, onPress: () => edit({ sex: '2' }) },
    ]);
  return (
    <>
      <FormInput
        required
        label={formatMessage(Common.full_name)}
        placeholder={formatMessage(Employees.full_name_placeholder)}
        value={shown.name}
        error={errors.name}
        onChangeText={name => edit({ name })}
      />
      <FormDatePicker
        label={formatMessage(Common.birthday)}
        placeholder={formatMessage(Employees.birthday_placeholder)}
        date={shown.birthday}
        outputFormat="YYYY-MM-DD"
        onDateChange={birthday => edit({ birthday })}
      />
      <FormInput disabled label={formatMessage(Messages.identification)} value={shown.identification} />
      <FormButton label={formatMessage(Common.sex)} value={formatMessage(sexOf(shown))} onPress={chooseSex} />
      <FormInput
        label={formatMessage(Common.address)}
        value={shown.address}
        onChangeText={address => edit({ address })}
      />
      <FormInput disabled label={formatMessage(Messages.account_account_tel)} value={shown.phone} />
    </>
  );
}
