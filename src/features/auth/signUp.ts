import { enterNew } from '@/effects/session/enterSession';
import { chooseShop } from '@/effects/signin/chooseShop';
import { Messages } from '@/messages/auth';
import { getIntl } from '@/messages/catalogue';
import { announce } from '@/services/notices/announce';
import { eventTrack } from '@/services/reporting/analytics';
import { signUpMark, utm_source } from '@/services/session/signInBody';
import type { SignInFields, SignInReply } from '@/state';
import { askDetails } from './askDetails';
import { fetchReply } from './calls';
import type { SignInFlow } from './signInFlow';
import { validateSignIn } from './validateSignIn';
import { withSpinner } from './withSpinner';

/** New users have a session as soon as they have an account. */
export function enterOrTell({ token, refresh_token }: SignInReply) {
  if (!token) return announce(getIntl().formatMessage(Messages.signup_an_error_occured));
  eventTrack('Event SignUp Success');
  enterNew(token, refresh_token);
}

/** Users whom the service already knows are signed in instead, also those whose first answer got lost. */
const submitSignUp = (flow: SignInFlow, params: SignInFields, provider: 'phone' | 'email') =>
  withSpinner(async () => {
    const body = { ...params, provider, ...signUpMark(), utm_source };
    const reply = await fetchReply('auth/signup-v2', body);
    const { shops } = reply;
    if (!shops?.length) return () => enterOrTell(reply);
    return () => chooseShop(shops, ({ id }) => validateSignIn(flow, { ...body, shop_id: id }, provider));
  });

export const signUp = (flow: SignInFlow, provider: 'phone' | 'email') =>
  askDetails(flow, provider, details =>
    submitSignUp(
      flow,
      { ...details, stage: 'signup', is_no_otp_flow: 1, referral_code: flow.referralCode || null },
      provider,
    ),
  );
