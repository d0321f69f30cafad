/*
 * Offers a button for each known way of verifying an account that the account has and that is not
 * in use already. A press hands the key of that way to the caller, which holds the current choice.
 */
import { IconPasswordLock } from '@/icons/security';
import { IconEmail, IconMobilePhone } from '@/icons/signIn';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/signIn';
import { theme } from '@/theme';
import { useIntl } from '@/ui/intl';
import { MethodButton } from '../MethodButton';
import type { Method } from '../secondStep';
import { Divider } from './Divider';

/**
 * The buttons appear in this order, whatever order the account's methods come in.
 */
const buttons = [
  { key: 'password', label: Messages.password, icon: <IconPasswordLock color={theme.black} /> },
  { key: 'phone', label: Common.phone_number, icon: <IconMobilePhone /> },
  { key: 'email', label: Common.email, icon: <IconEmail color={theme.black} /> },
] as const;

interface Props {
  /** The methods by which the account can be verified. */
  readonly methods: readonly string[];
  readonly method: Method;
  readonly choose: (method: Method) => void;
}

export function OtherMethods({ methods, method, choose }: Props) {
  const { formatMessage } = useIntl();
  // A single method leaves nothing to switch to, so the divider goes too. With ['password',
  // 'phone'] and the password in use, just the phone button is left.
  if (methods.length < 2) return null;
  return (
    <>
      <Divider text={formatMessage(Messages.sign_in_or_verify_by)} />
      {buttons
        .filter(({ key }) => key !== method && methods.includes(key))
        .map(({ key, label, icon }) => (
          <MethodButton key={key} label={formatMessage(label)} icon={icon} onPress={() => choose(key)} />
        ))}
    </>
  );
}
