import { Messages } from '@/messages/signIn';
import { AppButton } from '@/ui/buttons/Button';
import { useIntl } from '@/ui/intl';

interface Props {
  /** Seconds until another code may be asked for. */
  readonly left: number;
  readonly onPress: () => void;
}

export function ResendButton({ left, onPress }: Props) {
  const { formatMessage } = useIntl();
  return (
    <AppButton
      transparent
      disabled={left > 0}
      label={
        left > 0
          ? formatMessage(Messages.sign_in_resend_in, { num: left })
          : formatMessage(Messages.resend_vertification_code)
      }
      onPress={onPress}
    />
  );
}
