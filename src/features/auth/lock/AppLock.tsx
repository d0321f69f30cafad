/*
 * Shows the lock: a greeting, the dots of the PIN, a keypad and a way out for those who forgot it.
 * `usePinEntry` holds the entry and reports its length, a wrong try and a pause, while this
 * component only draws them and passes the keys on. The logout is confirmed in place of the dots,
 * not in a dialog. Nothing here closes the lock: that follows from the right PIN or the end of the
 * session.
 */
import { useEffect, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { attempt } from '@/effects/attempt';
import { hasWaitingClocks } from '@/effects/waitingClocks';
import { Messages as Account } from '@/messages/accounttab';
import { Messages } from '@/messages/appLock';
import { Messages as Common } from '@/messages/common';
import { Shake } from '@/platform/motion/Shake';
import { showBriefMessage } from '@/services/notices';
import { postRequest } from '@/services/rest/restClient';
import { actions, selectors } from '@/state';
import { theme } from '@/theme';
import { AppButton } from '@/ui/buttons/Button';
import { useIntl } from '@/ui/intl';
import { useSafeArea } from '@/ui/safeArea';
import { useScreenEnd, WHOLE } from '@/ui/states/screenEnd';
import { Text } from '@/ui/Text';
import { PIN_LENGTH } from '../pin';
import { PinKeypad } from './PinKeypad';
import { usePinEntry } from './usePinEntry';

/** The lock stays until the logout removes it along with the session. It hides every spinner but that of the button. */
function useLogout() {
  const { formatMessage } = useIntl();
  // Never set back to false, because the logout takes the whole lock away.
  const [busy, setBusy] = useState(false);
  const dispatch = useDispatch();
  async function logout() {
    setBusy(true);
    // Sent while the session still exists, hence before `logout` is dispatched. A failure must not
    // keep the user locked in, so `attempt` wraps the request.
    await attempt(() => postRequest('auth/logout', { forget_lock_screen_password: 1 }));
    // Looked up before the logout, so that the answer describes the session that is about to end.
    const isAnyLeft = await hasWaitingClocks();
    dispatch(actions.logout());
    if (isAnyLeft) showBriefMessage(formatMessage(Account.logout_clocks_wait), true);
  }
  return { busy, logout };
}

/**
 * Forms a single element for screen readers, with the number of digits as its value, so the digits
 * themselves are never read out. With a `count` of 2, the dots at 0 and 1 are filled and the
 * others stay empty.
 */
const Dots = ({ count, label }: { readonly count: number; readonly label: string }) => (
  <View
    accessible
    role="progressbar"
    aria-label={label}
    aria-valuemin={0}
    aria-valuemax={PIN_LENGTH}
    aria-valuenow={count}
    style={styles.dots}
  >
    {Array.from({ length: PIN_LENGTH }, (_, at) => (
      <View key={at} style={[styles.dot, at < count && styles.filled]} />
    ))}
  </View>
);

/** Covers the whole app until the PIN is entered. */
export default function AppLock() {
  const { formatMessage } = useIntl();
  // The user may not be loaded yet, or may have no name; the greeting then gets an empty one.
  const name = useSelector(selectors.getUser)?.name ?? '';
  const { top, bottom } = useSafeArea();
  const { count, isWrong, pause, enter, deleteLast } = usePinEntry();
  const { busy, logout } = useLogout();
  // True while the greeting asks whether to log out. The lower button switches it on and off and
  // changes its label to match.
  const [isLeaving, setLeaving] = useState(false);
  /** Whoever types on has only missed a key. */
  function press(key: () => void) {
    // Every key of the keypad goes through here, so typing withdraws the question and brings the
    // dots back, and the key itself still counts.
    setLeaving(false);
    key();
  }
  const prompt = formatMessage(Messages.pls_enter_pass_to_unlock);
  // A field below the lock may have had the focus when it appeared, and its keyboard would cover
  // the keypad. Once is enough, as the lock has no text field of its own.
  useEffect(() => Keyboard.dismiss(), []);
  useScreenEnd(WHOLE);
  return (
    <ScrollView
      aria-modal
      role="dialog"
      aria-label={prompt}
      bounces={false}
      style={styles.background}
      contentContainerStyle={[styles.screen, { paddingTop: top, paddingBottom: bottom }]}
    >
      <View style={styles.greeting}>
        <Text role="heading" look="large" align="center" numberOfLines={3}>
          {formatMessage(Messages.hello_name, { name })}
        </Text>
        {isLeaving ? (
          // Dialogs lie below the lock, and nobody types up here.
          <>
            <Text align="center">{formatMessage(Account.logout_confirm_msg)}</Text>
            <AppButton transparent busy={busy} label={formatMessage(Account.log_out)} onPress={logout} />
          </>
        ) : (
          <>
            <Text align="center">{pause ? formatMessage(Messages.pin_pause, { time: pause }) : prompt}</Text>
            <Shake isShaking={isWrong}>
              <Dots count={count} label={prompt} />
            </Shake>
          </>
        )}
      </View>
      <View style={styles.entry}>
        <PinKeypad onDigit={digit => press(() => enter(digit))} onDelete={() => press(deleteLast)} />
        <AppButton
          transparent
          disabled={busy}
          label={formatMessage(isLeaving ? Common.cancel : Messages.account_security_lockscreen_logout)}
          onPress={() => setLeaving(!isLeaving)}
        />
      </View>
    </ScrollView>
  );
}

/**
 * `flexGrow` on the content fills a tall screen but lets it get higher than a small one, where the
 * view then scrolls. The greeting takes up the spare height, which keeps the keys at the bottom.
 */
const styles = StyleSheet.create({
  background: { backgroundColor: theme.colorPrimary20 },
  screen: { flexGrow: 1 },
  greeting: { flexGrow: 1, justifyContent: 'center', gap: theme.space.card, padding: theme.space.section },
  // As high as its content: the keys stay where they are, whatever stands above them.
  entry: { gap: theme.space.card, paddingBottom: theme.space.card },
  dots: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: theme.space.page,
    paddingTop: theme.space.card,
  },
  dot: { width: 16, height: 16, borderRadius: 8, borderWidth: 1, borderColor: theme.colorSecondary },
  filled: { backgroundColor: theme.colorSecondary },
});
