import { IconSecurityRowChevron, IconVerifyEmail, IconVerifyPhone } from '@/icons/security';
import { Messages } from '@/messages/signIn';
import { handleDefaultEmail, handleDefaultPhone, maskString } from '@/services/words/text';
import { CardRow } from '@/ui/cards/CardRow';
import { useIntl } from '@/ui/intl';

interface Props {
  readonly user: { readonly phone?: string; readonly email?: string };
  readonly onChoose: (provider: 'phone' | 'email') => void;
}

/** Lets the user choose where to receive a verification code. */
export function VerificationMethods({ user, onChoose }: Props) {
  const { formatMessage } = useIntl();
  const rows = [
    {
      provider: 'phone',
      icon: <IconVerifyPhone />,
      title: Messages.verify_phone_number,
      contact: maskString(handleDefaultPhone(user.phone)),
    },
    {
      provider: 'email',
      icon: <IconVerifyEmail />,
      title: Messages.verify_email,
      contact: maskString(handleDefaultEmail(user.email)),
    },
  ] as const;
  return rows.map(
    ({ provider, icon, title, contact }) =>
      contact !== '' && (
        <CardRow
          key={provider}
          left={icon}
          title={formatMessage(title)}
          note={formatMessage(Messages.receive_verification_code_through, { contact })}
          right={<IconSecurityRowChevron width={16} height={16} />}
          onPress={() => onChoose(provider)}
        />
      ),
  );
}
