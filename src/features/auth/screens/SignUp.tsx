/*
 * Collects a full name and a phone number and hands them to useSignUpForm, whose ask starts the
 * registration. The button and the keyboard's submit key go through the same register function,
 * which stops while the name is missing.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { Messages as Common } from '@/messages/common';
import { Messages as Staff } from '@/messages/employees';
import { Messages } from '@/messages/signIn';
import { config } from '@/platform/config';
import type { PropsOf } from '@/services/navigation';
import { eventTrack } from '@/services/reporting/analytics';
import { selectors } from '@/state';
import { RoundButton } from '@/ui/buttons/RoundButton';
import { PhoneNumberInput } from '@/ui/fields/PhoneNumberInput';
import { FormInput } from '@/ui/form/FormInput';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { EntryPage } from './EntryPage';
import { useSignUpForm } from './useSignUpForm';

/** Founds a workplace for somebody with a phone number. */
export default function SignUp({ componentId }: PropsOf<'SIGNUP'>) {
  const { formatMessage } = useIntl();
  const dialCode = useSelector(selectors.getDialCodeByLocation);
  const [name, setName] = useState('');
  const [phoneNumber, setPhoneNumber] = useState('');
  // The hook gets the values anew on each render, so ask works with what the fields hold. The dial
  // code comes from the state and the shop's user name from the configuration, not from the form.
  const { busy, ask } = useSignUpForm({ name, phoneNumber, dialCode, shop_username: config.SHOP_USERNAME });
  // The entry is false once there is a name and the text of the error until then.
  const { errors, check } = useChecks({ name: !name && formatMessage(Staff.pls_enter_fullname) });

  function register() {
    // Has to come first, so that analytics count only the attempts that pass the check.
    if (!check()) return;
    eventTrack('Press Register');
    ask();
  }

  const heading = (
    <Text role="heading" look="large">
      {formatMessage(Messages.sign_up)}
    </Text>
  );
  return (
    <EntryPage componentId={componentId} title={heading}>
      <Text>{formatMessage(Messages.sig_up_welcome)}</Text>
      <FormInput
        required
        label={formatMessage(Common.full_name)}
        value={name}
        onChangeText={setName}
        error={errors.name}
      />
      <PhoneNumberInput
        label={formatMessage(Common.phone_number)}
        phoneNumber={phoneNumber}
        updatePhoneNumber={setPhoneNumber}
        onSubmitEditing={register}
      />
      <RoundButton label={formatMessage(Messages.sign_up)} busy={busy} onPress={register} />
    </EntryPage>
  );
}
