/*
 * Shows a button until it is pressed, then a text field that writes what is typed into the sign-in
 * flow.
 */
import { useState } from 'react';
import { Messages } from '@/messages/signIn';
import { AppButton } from '@/ui/buttons/Button';
import { TextInput } from '@/ui/fields/TextInput';
import { useIntl } from '@/ui/intl';
import type { SignInFlow } from '../signInFlow';

/** Asks for the code of whoever recommended the app, once the user says that they have one. */
export function ReferralCode({ flow }: { readonly flow: SignInFlow }) {
  const { formatMessage } = useIntl();
  const [isShown, setShown] = useState(false);
  // Starts from the flow, so a code typed earlier is back when the field is mounted again with the
  // same flow.
  const [code, setCode] = useState(flow.referralCode);
  if (!isShown)
    return (
      <AppButton
        transparent
        label={formatMessage(Messages.you_have_referral_code)}
        onPress={() => setShown(true)}
      />
    );
  return (
    <TextInput
      autoFocus
      label={formatMessage(Messages.referral_code)}
      placeholder={formatMessage(Messages.referral_code)}
      autoCapitalize="none"
      autoCorrect={false}
      value={code}
      onChangeText={text => {
        setCode(text);
        // The state feeds the field, while the flow carries the code on to later steps, so both
        // have to be set.
        flow.referralCode = text;
      }}
    />
  );
}
