/*
 * Draws the form that proves an account, either a password field or boxes for a code.
 * useSecondStep holds the chosen method, the typed values and the requests, and this component
 * maps them to fields. OtherMethods calls choose to change the method, which swaps one form for
 * the other.
 */
import { Messages } from '@/messages/signIn';
import { AppButton } from '@/ui/buttons/Button';
import { RoundButton } from '@/ui/buttons/RoundButton';
import { PasswordInput } from '@/ui/fields/PasswordInput';
import { useIntl } from '@/ui/intl';
import { FormPage } from '@/ui/pages/FormPage';
import { ResendButton } from '../ResendButton';
import type { SecondStep } from '../secondStep';
import { OtherMethods } from './OtherMethods';
import { SentCode } from './SentCode';
import { useForgottenPassword } from './useForgottenPassword';
import { useSecondStep } from './useSecondStep';

declare module '@/services/navigation' {
  interface ScreenProps {
    SWITCH_VERIFICATION: SecondStep;
  }
}

/** Verifies that an account is the user's own, by its password or by a code sent to its phone or address. */
export default function SwitchVerification({
  componentId,
  ...step
}: SecondStep & { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  const { method, choose, codeType, left, round, resend, verify, ...typed } = useSecondStep(step);
  // If this is empty, the button for requesting a password is left out.
  const resetPassword = useForgottenPassword(step);
  const isPassword = method === 'password';
  const title = formatMessage(isPassword ? Messages.sign_in_enter_your_password : Messages.login_verify);

  // Without a codeType the length of the code is unknown, so a code method then shows neither
  // boxes nor the verify button, just the one for resending. The key makes each new round mount
  // fresh boxes. Full boxes pass their code to verify directly, whereas the button and the
  // keyboard call it without an argument, wrapped so that the event of the press is not taken for
  // a code.
  return (
    <FormPage asksToClose={false} componentId={componentId} title={title}>
      {isPassword && (
        <PasswordInput
          autoFocus
          placeholder={formatMessage(Messages.password)}
          autoComplete="current-password"
          returnKeyType="send"
          value={typed.password}
          onChangeText={typed.onChangePassword}
          onSubmitEditing={() => verify()}
        />
      )}
      {!isPassword && codeType ? (
        <SentCode
          key={round}
          codeType={codeType}
          contact={step.data.user[method]}
          code={typed.code}
          onChangeCode={typed.onChangeCode}
          onFilled={verify}
        />
      ) : null}
      {!isPassword && <ResendButton left={left} onPress={resend} />}
      {isPassword || codeType ? (
        <RoundButton label={formatMessage(Messages.verify)} onPress={() => verify()} />
      ) : null}
      {isPassword && resetPassword && (
        <AppButton
          transparent
          label={formatMessage(Messages.sign_in_request_password)}
          onPress={resetPassword}
        />
      )}
      <OtherMethods methods={step.data.signin_methods} method={method} choose={choose} />
    </FormPage>
  );
}
