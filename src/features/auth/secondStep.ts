import { showSignInAlert } from '@/effects/signin/signInAlert';
import { gotoRoute } from '@/services/navigation';
import { eventTrack } from '@/services/reporting/analytics';
import type { ApiResponse } from '@/services/rest/restClient';
import { sessionFields, signInMark } from '@/services/session/signInBody';
import { getStore } from '@/services/store';
import type { SignInFields } from '@/state';
import { actions, type SignInReply } from '@/state';
import { signIn, verify } from './calls';
import { getDialCode } from './signInFlow';
import { withSpinner } from './withSpinner';

const PATH = 'auth/signin-v2';

export type Method = 'password' | 'phone' | 'email';

/** An account that the service has found, and how the user can verify it. */
export interface Account {
  /** What the user entered. */
  readonly params: SignInFields;
  /** The request by which the account was found. */
  readonly body: SignInFields;
  readonly data: Required<Pick<SignInReply, 'shop' | 'user' | 'signin_methods'>>;
}

/** The props of the verification screen. */
export interface SecondStep {
  readonly data: Account['data'];
  readonly defaultParams: SignInFields;
  /** The reply to a code request that was already made. */
  readonly defaultResponse?: ApiResponse<SignInReply | undefined>;
  readonly phone_code: string;
  /** Continues with a password or a code. `isDirect`: nobody typed the code, the service returned it. */
  readonly onFillVerify: (method: Method, value: string, codeType: string, isDirect: boolean) => void;
  /** Has Firebase send a code to the account's phone or, with `isEntered`, checks the given one. */
  readonly onFirebaseVerify: (
    method: Method,
    code: string,
    isEntered: boolean,
    onFailure?: () => void,
  ) => void;
}

export function openVerificationChoice(account: Account, defaultResponse?: SecondStep['defaultResponse']) {
  const step: SecondStep = {
    data: account.data,
    defaultParams: account.params,
    defaultResponse,
    phone_code: getDialCode(),
    onFillVerify: (method, value, _, isDirect) => void completeVerification(account, method, value, isDirect),
    onFirebaseVerify: (_, code, isEntered, onFailure) =>
      isEntered ? checkFirebaseCode(account, code) : requestFirebaseCode(account, onFailure),
  };
  gotoRoute('SWITCH_VERIFICATION', step);
}

export const completeVerification = (
  { body, data: { shop, user } }: Account,
  method: Method,
  value: string,
  isDirect = false,
) =>
  withSpinner(async () => {
    const shop_id = shop.id;
    if (method === 'password') return signIn(PATH, { ...body, shop_id, password: value });
    const { email, phone } = user;
    const { data } = await verify({
      provider: isDirect ? 'direct' : method,
      otp: value,
      user_id: user.id,
      shop_id,
      ...(method === 'phone' ? { phone, phone_code: getDialCode() } : { email }),
    });
    return data ? signIn(PATH, { ...body, provider: method, email, shop_id }) : () => showSignInAlert();
  });

function requestFirebaseCode(account: Account, callbackFail?: () => void) {
  eventTrack('Event Phone Firebase OTP signin');
  getStore().dispatch(
    actions.fetchRequestFirebaseOtp({
      dialCode: getDialCode(),
      phoneNumber: account.data.user.phone ?? '',
      isNewSignIn: true,
      callbackFail,
      callbackVerified: () => checkFirebaseCode(account, ''),
    }),
  );
}

function checkFirebaseCode({ params, data: { shop, user } }: Account, otp: string) {
  const { phone, email } = user;
  const account = { provider: 'phone', phone, phone_code: getDialCode(), shop_id: shop.id };
  const callback = (firebase_token: string) =>
    void withSpinner(async () => {
      await verify({ ...account, firebase_token });
      return signIn(PATH, {
        ...params,
        ...account,
        email,
        user_id: user.id,
        ...sessionFields(),
        ...signInMark(),
        email_not_verified_200: 1,
      });
    });
  getStore().dispatch(actions.verifyFirebaseOtpV2({ otp, callback }));
}
