/*
 * Draws the full page on which people type the code sent to their phone. It keeps no state itself:
 * the code, the countdown and the round come in as props, and changes go back through the
 * callbacks. A code is submitted from two places, by the boxes once they are filled and by the
 * button. Asking for a new code leads through a system dialog before `resend` runs.
 */
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { IconClose } from '@/icons/signs';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/signIn';
import { showSystemConfirm } from '@/services/notices/overlays';
import { toNationalNumber } from '@/services/words/phoneNumber';
import { LanguageSwitch } from '@/subjects/language/LanguageSwitch';
import { theme } from '@/theme';
import { AppMark } from '@/ui/AppMark';
import { AppButton } from '@/ui/buttons/Button';
import { Pressable } from '@/ui/buttons/Pressable';
import { RoundButton } from '@/ui/buttons/RoundButton';
import { useIntl } from '@/ui/intl';
import { useSafeArea } from '@/ui/safeArea';
import { Text } from '@/ui/Text';
import { CodeBoxes } from '../CodeBoxes';

interface Props {
  readonly phoneNumber: string;
  /**
   * The number of boxes to draw.
   */
  readonly length: number;
  readonly code: string;
  readonly onChangeCode: (code: string) => void;
  /**
   * The button passes on the code as it stands, so this must cope with one that is empty or too
   * short.
   */
  readonly submit: (code: string) => void;
  readonly busy?: boolean;
  /** Seconds to wait before asking for a new code. */
  readonly left: number;
  /**
   * Serves as the React key of the boxes: a different number discards them and mounts new ones.
   */
  readonly round: number;
  readonly resend: () => void;
  readonly onClose: () => void;
}

/** Asks first, because every message costs the company money. */
function useResendDialog(phoneNumber: string, resend: () => void) {
  const { formatMessage } = useIntl();
  // `resend` hangs on the left button alone, so cancelling sends nothing. The full stop is
  // attached to the number before the parts are joined by spaces, as in "first part 12345. second
  // part".
  return () =>
    showSystemConfirm({
      title: formatMessage(Messages.resend_vertification_code),
      content: [
        formatMessage(Messages.content_resend_vertification_code_1),
        `${phoneNumber}.`,
        formatMessage(Messages.content_resend_vertification_code_2),
      ].join(' '),
      leftButtonText: formatMessage(Common.confirm),
      onPressLeftButton: resend,
      rightButtonText: formatMessage(Common.cancel),
      cancelable: false,
    });
}

/**
 * `useIntl` is called in the middle of the markup, but on every render, so the order of hooks
 * stays the same.
 */
const PageBar = ({ onClose }: Pick<Props, 'onClose'>) => (
  <View style={styles.bar}>
    <Pressable aria-label={useIntl().formatMessage(Common.close)} onPress={onClose} style={styles.close}>
      <IconClose color={theme.colorNeutral40} />
    </Pressable>
    <LanguageSwitch />
  </View>
);

/** Asks for the code that was sent to a phone. */
export function CodePage({
  phoneNumber,
  length,
  code,
  onChangeCode,
  submit,
  busy,
  left,
  round,
  resend,
  onClose,
}: Props) {
  const { formatMessage } = useIntl();
  // The top inset pads the page, while the bottom one pads the card, so that the card's white
  // reaches the lower edge of the screen and its buttons stay 16 above the inset.
  const { top, bottom } = useSafeArea();
  const askToResend = useResendDialog(phoneNumber, resend);
  const resendLabel = formatMessage(Messages.resend_vertification_code);
  // With "handled", a tap on a button counts at once while the keyboard is open instead of only
  // closing it. At `left` = 42 the resend button shows its label followed by "(42s)"; at 0 it gets
  // no children, just the label.
  return (
    <KeyboardAvoidingView behavior="padding" style={[styles.page, { paddingTop: top }]}>
      <PageBar onClose={onClose} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <View style={styles.logo}>
          <AppMark />
        </View>
        <View style={[styles.card, { paddingBottom: bottom + 16 }]}>
          <Text role="heading" look="title" align="center">
            {formatMessage(Messages.otp_verification)}
          </Text>
          <Text align="center">
            {formatMessage(Messages.input_enter_vertification_code)}
            <Text bold>{toNationalNumber(phoneNumber)}</Text>
          </Text>
          <CodeBoxes key={round} length={length} code={code} onChangeCode={onChangeCode} onFilled={submit} />
          <View>
            <RoundButton label={formatMessage(Messages.verify)} busy={busy} onPress={() => submit(code)} />
            <AppButton transparent label={resendLabel} onPress={askToResend}>
              {left > 0 ? (
                <Text color="neutral40">
                  {resendLabel} <Text bold>({left}s)</Text>
                </Text>
              ) : undefined}
            </AppButton>
          </View>
        </View>
      </ScrollView>
    </KeyboardAvoidingView>
  );
}

/**
 * The content grows to the full height and the logo takes up what is left of it, which pushes the
 * card to the bottom. Where space is short, the page scrolls instead. Only the card's upper
 * corners are round, as its lower edge meets the screen's.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.background },
  bar: {
    minHeight: theme.toolbarHeight,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: theme.space.page,
  },
  close: { minWidth: theme.touch, minHeight: theme.touch, justifyContent: 'center' },
  content: { flexGrow: 1 },
  logo: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: theme.space.section },
  card: {
    gap: theme.space.page,
    paddingTop: theme.space.end,
    paddingHorizontal: theme.space.section,
    borderTopLeftRadius: theme.radiusLarge,
    borderTopRightRadius: theme.radiusLarge,
    backgroundColor: theme.white,
  },
});
