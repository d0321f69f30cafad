/*
 * Takes a verification code and, once usePasswordCode has a page for the new password, replaces
 * the form with a button that opens it. The hook owns the code, the wait before resending and the
 * page; this component shows whichever of the two states applies.
 */
import { Messages } from '@/messages/security';
import { Messages as SignIn } from '@/messages/signIn';
import type { PropsOf } from '@/services/navigation';
import { openLink } from '@/services/navigation/openLink';
import { maskString } from '@/services/words/text';
import { AppButton } from '@/ui/buttons/Button';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';
import { Text } from '@/ui/Text';
import { CodeBoxes } from '../CodeBoxes';
import { codeLength } from '../codeLength';
import { ResendButton } from '../ResendButton';
import { usePasswordCode } from './usePasswordCode';

/** Asks for the code that allows somebody to choose a new password. */
export default function PasswordCode(props: PropsOf<'NEW_FORGOT_PASSWORD'>) {
  const { componentId, provider, contact = '' } = props;
  const { formatMessage } = useIntl();
  // A new round is the key of the code boxes, so they are mounted afresh. Filled boxes hand their
  // code to submit, whereas the button calls it without an argument and leaves it to the code in
  // state.
  const { codeType, code, onChangeCode, submit, left, round, resend, page } = usePasswordCode(props);
  const title = formatMessage(SignIn.login_verify);
  // This return must stay below the hooks, which React needs in the same order on each render.
  if (page)
    return (
      <FormPage componentId={componentId} title={title}>
        <Text>{formatMessage(Messages.password_page_ready)}</Text>
        <AppButton label={formatMessage(Messages.open_password_page)} onPress={() => void openLink(page)} />
      </FormPage>
    );
  return (
    <FormPage componentId={componentId} title={title}>
      <Text align="center">
        {formatMessage(SignIn.enter_verification_code_sent_to, {
          provider: provider === 'phone' ? formatMessage(SignIn.phone) : provider,
          contact: maskString(contact),
        })}
      </Text>
      <CodeBoxes
        key={round}
        length={codeLength(codeType)}
        code={code}
        onChangeCode={onChangeCode}
        onFilled={submit}
      />
      <ResendButton left={left} onPress={resend} />
      <AppButton label={formatMessage(SignIn.verify)} onPress={() => submit()} />
    </FormPage>
  );
}
