import { useState } from 'react';
import { Messages } from '@/messages/signIn';
import { AppButton } from '@/ui/Button';
import { useIntl } from '@/ui/intl';
import { TextInput } from '@/ui/TextInput';
import type { Visit } from '../visit';

/** Who has recommended us, asked of those who say that somebody has. */
export function ReferralCode({ visit }: { readonly visit: Visit }) {
  const { formatMessage } = useIntl();
  const [isShown, setShown] = useState(false);
  const [code, setCode] = useState(visit.referralCode);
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
        visit.referralCode = text;
      }}
    />
  );
}
