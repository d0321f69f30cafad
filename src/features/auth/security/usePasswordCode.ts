/*
 * Checks a one-time code from the service or from Firebase and then leads on: to the password
 * modal if `isSetPassword` is set, otherwise to a page whose link is fetched. On mounting, `start`
 * acts on the given `otp_type`; after that the user drives it through `submit` and `resend`.
 * `codeType` follows the replies to later requests and decides which check a typed code gets.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Platform } from 'react-native';
import { useDispatch } from 'react-redux';
import { showSignInAlert } from '@/effects/signin/signInAlert';
import { Messages } from '@/messages/signIn';
import { AuthType } from '@/services/constants';
import { back, gotoRoute, type PropsOf } from '@/services/navigation';
import { openLink } from '@/services/navigation/openLink';
import { showBriefMessage } from '@/services/notices';
import { eventTrack } from '@/services/reporting/analytics';
import { actions } from '@/state';
import { useIntl } from '@/ui/intl';
import { useCountDown } from '../useCountDown';
import { withSpinner } from '../withSpinner';
import { passwordCalls } from './passwordCalls';

const { AUTH_TYPE_FIREBASE, AUTH_TYPE_SMS } = AuthType;

/** Proves with a code whose account it is, and then leads to where its password is chosen. */
export function usePasswordCode({ componentId, ...props }: PropsOf<'NEW_FORGOT_PASSWORD'>) {
  const { otp_type = AUTH_TYPE_SMS, otp, phone_code = '', isSetPassword } = props;
  const { formatMessage } = useIntl();
  const dispatch = useDispatch();
  const { left, round, restart } = useCountDown();
  const [codeType, setCodeType] = useState(otp_type);
  const [code, onChangeCode] = useState('');
  const [page, setPage] = useState<string>();
  const calls = passwordCalls(props);

  // On the web the link is only kept as `page` for the screen to offer; elsewhere the screen
  // closes and the link opens directly.
  function openPage(link: string) {
    // After these calls, browsers no longer see that the user has asked for a page, and would block it.
    if (Platform.OS === 'web') return setPage(link);
    back(componentId);
    void openLink(link);
  }

  // Both kinds of check end here. The link is fetched only after the check has brought data, and
  // each outcome is returned as a function for withSpinner to run.
  const goOn = (check: () => ReturnType<typeof calls.checkOwn>) =>
    void withSpinner(async () => {
      const { data } = await check();
      if (!data) return showSignInAlert;
      if (isSetPassword) return () => gotoRoute('MODAL_SET_PASSWORD');
      const link = await calls.fetchPage();
      return link ? () => openPage(link) : showSignInAlert;
    });

  const checkFirebase = (typed: string) =>
    dispatch(
      actions.verifyFirebaseOtpV2({
        otp: typed,
        // Firebase's token is not the end of the check: the service has to accept it as well
        // before anything opens.
        callback: firebase_token => goOn(() => calls.checkFirebase({ firebase_token })),
      }),
    );

  function submit(typed = code) {
    if (!typed) return showBriefMessage(formatMessage(Messages.otp_not_empty));
    if (codeType === AUTH_TYPE_FIREBASE) return checkFirebase(typed);
    goOn(() => calls.checkOwn({ otp: typed }));
  }

  const askFirebase = (callbackFail?: () => void) =>
    dispatch(
      actions.fetchRequestFirebaseOtp({
        dialCode: phone_code,
        phoneNumber: (props.user.username ?? calls.phone ?? '').trim(),
        isNewSignIn: true,
        // Calls `checkFirebase` directly, because `submit` would stop at an empty code.
        callbackVerified: () => checkFirebase(''),
        callbackFail,
      }),
    );

  /** `viaFirebase` is left out once Firebase has failed to send a code. */
  function askAgain(viaFirebase?: () => void) {
    onChangeCode('');
    void withSpinner(async () => {
      const { data } = await calls.resend();
      if (!data) return showSignInAlert;
      return () => {
        // A reply may name another type than before, for instance a move from Firebase to SMS.
        // Without a type the present one stays.
        if (data.otp_type) setCodeType(data.otp_type);
        if (data.otp_type === AUTH_TYPE_FIREBASE) viaFirebase?.();
      };
    });
  }

  const start = useEffectEvent(() => {
    if (otp_type === AUTH_TYPE_FIREBASE) {
      eventTrack('Event Phone Firebase OTP signin');
      // If Firebase fails, the service is asked for a code, this time without `viaFirebase`. Even
      // a reply that names Firebase again then can't start an endless round.
      askFirebase(askAgain);
    } else if (otp_type === AUTH_TYPE_SMS && otp !== undefined) {
      onChangeCode(String(otp));
      // The code is passed along because `code` still holds '' here; the new state only shows in
      // the next render.
      submit(String(otp));
    }
  });
  // Runs on mounting only, since another run could request or submit a code again. The effect
  // event lets it use current values without listing them.
  useEffect(() => start(), []);

  function resend() {
    restart();
    askAgain(askFirebase);
  }
  return { codeType, code, onChangeCode, submit, left, round, resend, page };
}
