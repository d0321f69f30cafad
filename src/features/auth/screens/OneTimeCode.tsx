/*
 * Shows a sheet for a code sent by e-mail or phone. `useOneTimeCode` supplies the code, the
 * countdown and the actions, and this component turns them into text, boxes and buttons. Filled
 * boxes submit by themselves, while the button submits whatever has been typed. The resend button
 * stays disabled until the countdown reaches zero.
 */
import { StyleSheet, View } from 'react-native';
import { Messages } from '@/messages/signIn';
import { back } from '@/services/navigation';
import { theme } from '@/theme';
import { AppButton } from '@/ui/buttons/Button';
import { CloseMark } from '@/ui/buttons/CloseMark';
import { RoundButton } from '@/ui/buttons/RoundButton';
import { BottomSheet } from '@/ui/dialogs/BottomSheet';
import { useIntl } from '@/ui/intl';
import { Text } from '@/ui/Text';
import { CodeBoxes } from '../CodeBoxes';
import { codeLength } from '../codeLength';
import type { OneTimeCodeProps } from './useCodeCheck';
import { useOneTimeCode } from './useOneTimeCode';

/**
 * Adds the route's props to the navigation types; it has no effect at run time.
 */
declare module '@/services/navigation' {
  interface ScreenProps {
    INPUT_OTP_MODAL: OneTimeCodeProps;
  }
}

/** Asks for a one-time code, above the screen that requested it. */
export default function OneTimeCode({
  componentId,
  ...props
}: OneTimeCodeProps & { readonly componentId: string }) {
  const { formatMessage } = useIntl();
  const { codeType, code, onChangeCode, submit, left, round, resend } = useOneTimeCode(props);
  // Any other provider is treated as a phone, both in the wording and in the contact shown.
  const isEmail = props.provider === 'email';
  const title = formatMessage(Messages.otp_verification);
  const again = formatMessage(Messages.resend_vertification_code);
  // A missing contact becomes an empty string in the sentence. The changing `round` remounts the
  // boxes. While 42 seconds are left, the resend label ends in "(42)".
  return (
    <BottomSheet label={title} style={styles.sheet}>
      <View style={styles.heading}>
        <Text role="heading" look="title" style={styles.title}>
          {title}
        </Text>
        <CloseMark onPress={() => back(componentId)} />
      </View>
      <Text>
        {formatMessage(Messages.enter_verification_code_sent_to, {
          provider: isEmail ? 'email' : formatMessage(Messages.phone),
          contact: (isEmail ? props.email : props.phone) ?? '',
        })}
      </Text>
      <CodeBoxes
        key={round}
        length={codeLength(codeType)}
        code={code}
        onChangeCode={onChangeCode}
        onFilled={submit}
      />
      <View>
        <AppButton
          transparent
          disabled={left > 0}
          label={left > 0 ? `${again} (${left})` : again}
          onPress={resend}
        />
        <RoundButton label={formatMessage(Messages.verify)} onPress={() => submit(code)} />
      </View>
    </BottomSheet>
  );
}

/**
 * The title takes all the free width, which moves the close mark to the far edge.
 */
const styles = StyleSheet.create({
  sheet: { gap: theme.space.page },
  heading: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
});
