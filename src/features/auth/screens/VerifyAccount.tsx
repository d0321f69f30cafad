/*
 * Draws a sheet that names the unverified contact and offers to verify it now or later.
 * useAccountVerification does the work, and once it reports isVerified the same sheet shows the
 * success with a single button to close it.
 */
import { StyleSheet } from 'react-native';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/signIn';
import { back } from '@/services/navigation';
import { theme } from '@/theme';
import { ButtonRow } from '@/ui/buttons/ButtonRow';
import { RoundButton } from '@/ui/buttons/RoundButton';
import { BottomSheet } from '@/ui/dialogs/BottomSheet';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { useAccountVerification } from './useAccountVerification';

interface Props {
  readonly need_validate_field: 'phone' | 'email';
}

declare module '@/services/navigation' {
  interface ScreenProps {
    VERIFY_ACCOUNT_MODAL: Props;
  }
}

/** Tells managers that their phone number or e-mail address isn't verified, and verifies it with a code. */
export default function VerifyAccount({
  need_validate_field,
  componentId,
}: Props & { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  const { busy, isVerified, verifyNow } = useAccountVerification(need_validate_field);
  const title = formatMessage(Messages.otp_verification);
  // The wording before the verification; the field itself goes to the hook, which has to know what
  // to verify.
  const state =
    need_validate_field === 'email' ? Messages.your_email_not_verified : Messages.your_phone_not_verified;
  const close = () => back(componentId);
  // The sheet stays in place throughout, so its text and buttons change under the same title.
  // While a request runs, only the button for verifying is busy, and people can still put the
  // matter off.
  return (
    <BottomSheet label={title} style={styles.sheet}>
      <Text role="heading" look="title" align="center">
        {title}
      </Text>
      <Text align="center" color={isVerified ? 'primary' : undefined}>
        {formatMessage(isVerified ? Messages.verification_success : state)}
      </Text>
      {isVerified ? (
        <RoundButton label={formatMessage(Common.done)} onPress={close} />
      ) : (
        <ButtonRow>
          <RoundButton outline label={formatMessage(Common.later)} onPress={close} />
          <RoundButton label={formatMessage(Messages.verify_now)} busy={busy} onPress={verifyNow} />
        </ButtonRow>
      )}
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ sheet: { gap: theme.space.page, paddingTop: theme.space.section } });
