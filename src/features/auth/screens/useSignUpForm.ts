/*
 * Starts a sign-up: it asks the service how the number is to be verified and acts on the answer.
 * `ask` begins a new attempt and calls `send`, which offers a sign-in for a known number,
 * registers directly, or opens the page for the code. With Firebase, `proveByFirebase` has the
 * code sent first and may call `send` once more. The attempt is handed to the code page, so a
 * proof found on either side counts for both.
 */
import { Keyboard } from 'react-native';
import { Messages as Auth } from '@/messages/auth';
import { Messages } from '@/messages/signIn';
import { phoneVerification } from '@/platform/signIn/phoneVerification';
import { useSubmit } from '@/records/useSubmit';
import { AuthType } from '@/services/constants';
import { gotoPhoneInput, gotoRoute } from '@/services/navigation';
import { showSystemConfirm } from '@/services/notices/overlays';
import { eventTrack } from '@/services/reporting/analytics';
import type { SignUpReply } from '@/state';
import { useIntl } from '@/ui/intl';
import { codeLength } from '../codeLength';
import { type NewShop, postShop } from './newShop';
import { type StartedProof, useFirebaseProof } from './useFirebaseProof';
import { useRegistration } from './useRegistration';

const { AUTH_TYPE_FIREBASE, AUTH_TYPE_SMS } = AuthType;

function trackCode(otp_type?: string) {
  // Other types, such as 'normal', are not tracked.
  if (otp_type !== AUTH_TYPE_FIREBASE && otp_type !== AUTH_TYPE_SMS) return;
  eventTrack('Register Do Signup');
  eventTrack(`Register Do Signup ${otp_type === AUTH_TYPE_SMS ? 'HOXLY_OTP' : 'FIREBASE_OTP'}`);
}

/** How to ask for a code: whether the number may be in use already, and for whose code. */
interface Request {
  /**
   * False once the user has chosen to continue despite a known number, and in the fallback from
   * Firebase.
   */
  readonly is_check_duplicate: boolean;
  /**
   * Also marks the second round: `proveByFirebase` doesn't ask again when it is set.
   */
  readonly type?: 'resend-otp';
}

/** Asks how the number is to be verified, and goes on from there until there is a workplace. */
export function useSignUpForm(shop: NewShop) {
  const { formatMessage } = useIntl();
  const request = useSubmit();
  const { busy, register, getAttempt, begin } = useRegistration(shop);
  const firebase = useFirebaseProof({}, proof => register(() => proof));

  function openCodePage(login_type: string, more: StartedProof & { verificationSignUpCode?: string } = {}) {
    gotoRoute('INPUT_VERIFICATION_CODE', {
      signUp: true,
      ...shop,
      login_type,
      ...more,
      attempt: getAttempt(),
    });
  }

  /** The service knows the number, perhaps from an earlier try whose answer got lost. */
  function offerSignIn(shops: NonNullable<SignUpReply['shops']>) {
    // The text names the first workplace and gives the number of all: with three, `num` is 3. An
    // empty list still opens the dialog, with 0 and no name.
    const [first] = shops;
    showSystemConfirm({
      title: formatMessage(Messages.account_exists),
      content: formatMessage(Messages.account_exists_desc, { num: shops.length, name: first?.name ?? '' }),
      modalType: 'warning',
      leftButtonText: formatMessage(Auth.sign_in),
      onPressLeftButton() {
        eventTrack('Register Login Exist Account');
        const { phoneNumber: phone, dialCode: phone_code } = shop;
        gotoPhoneInput({ defautl_sign_type: 'phone', user: { phone, phone_code } });
      },
      rightButtonText: formatMessage(Messages.continue_signup),
      onPressRightButton() {
        eventTrack('Register Do Signup');
        ask({ is_check_duplicate: false });
      },
    });
  }

  /** If Firebase can't send a code, the service is asked, once, to send one of its own. */
  async function proveByFirebase({ type }: Request) {
    const report = await firebase.sendCode(shop);
    if (report.state === 'sent')
      return openCodePage(AUTH_TYPE_FIREBASE, { phoneAuthSnapshot: report, followPhone: firebase.handOver });
    // Any other state ends here without a message or a page.
    if (report.state !== 'error') return;
    // The service is only asked for its own code with dial code '84', compared as text without a
    // "+", or where phone verification isn't available.
    const hasOwnCodes = shop.dialCode === '84' || !phoneVerification.isAvailable();
    // This ends the recursion. The first round has no `type` and may go on to `send`; the second
    // carries 'resend-otp', so a further failure is told to the user.
    if (type || !hasOwnCodes) return firebase.tellUnsent(report);
    await send({ is_check_duplicate: false, type: 'resend-otp' });
  }

  async function send(body: Request): Promise<void> {
    const asking = postShop(shop, { shop_username: shop.shop_username ?? '', ...body });
    // This branch only tracks the failure. The `await` below still throws it, so `request.submit`
    // learns of it too.
    asking.catch(() => eventTrack('Register Error'));
    const { is_duplicate, shops, otp_type, hoxly_otp } = (await asking).data ?? {};
    // Comes before tracking and verification: no code page opens until the user has chosen to
    // continue.
    if (is_duplicate && shops) return offerSignIn(shops);
    trackCode(otp_type);
    if (otp_type === AUTH_TYPE_FIREBASE) return proveByFirebase(body);
    if (otp_type === 'normal') return register(() => ({ is_auto_mobile: 1 }));
    const code = String(hoxly_otp ?? '');
    // A complete code in the reply registers without the page. Anything else, even an empty code,
    // opens it with that value filled in.
    if (code.length === codeLength()) return register(() => ({ hoxly_otp: code }));
    openCodePage(AUTH_TYPE_SMS, { verificationSignUpCode: code });
  }

  function ask(body: Request) {
    Keyboard.dismiss();
    // Has to precede `send`, which hands the current attempt to `register` or to the code page.
    // While a registration is running, the old attempt is kept.
    begin();
    // Nothing is left for `onSent`, because `send` has already followed up the reply. The form
    // stays busy through the Firebase step as well, since `send` awaits it.
    void request.submit(() => send(body), { onSent: () => {}, isRepeatable: true });
  }

  return { busy: busy || request.busy, ask: () => ask({ is_check_duplicate: true }) };
}
