import { enterNew } from '@/effects/session/enterSession';
import { chooseShop } from '@/effects/signin/chooseShop';
import { Messages } from '@/messages/auth';
import { getIntl } from '@/messages/catalogue';
import { eventTrack } from '@/services/analytics';
import { announce } from '@/services/announce';
import { signUpMark, utm_source } from '@/services/signInBody';
import type { SignInReply } from '@/state';
import { ask, type Fields } from './calls';
import { validateSignIn } from './check';
import { askDetails } from './details';
import { travel } from './travel';
import type { Visit } from './visit';

/** A new person has a session as soon as they have an account. */
export function enterOrTell({ token }: SignInReply) {
  if (!token) return announce(getIntl().formatMessage(Messages.signup_an_error_occured));
  eventTrack('Event SignUp Success');
  enterNew(token);
}

/** Somebody whom the service knows already signs in instead. */
const submitSignUp = (visit: Visit, params: Fields, provider: 'phone' | 'email') =>
  travel(async () => {
    const body = { ...params, provider, ...signUpMark(), utm_source };
    const reply = await ask('auth/signup-v2', body);
    const { shops } = reply;
    if (!shops?.length) return () => enterOrTell(reply);
    return () => chooseShop(shops, ({ id }) => validateSignIn(visit, { ...body, shop_id: id }, provider));
  }, false);

export const signUp = (visit: Visit, provider: 'phone' | 'email') =>
  askDetails(visit, provider, details =>
    submitSignUp(
      visit,
      { ...details, stage: 'signup', is_no_otp_flow: 1, referral_code: visit.referralCode || null },
      provider,
    ),
  );
