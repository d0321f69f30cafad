/*
 * Starts a sign-in, a sign-up or a switch of workplace from a typed phone number or e-mail
 * address. The flow's mode decides the path: a sign-up keeps the contact in the flow and goes to
 * `signUp`, the others go to `validateSignIn`. Only a plain sign-in by e-mail makes an extra
 * request first, to find out whether the address is known.
 */
import { Keyboard } from 'react-native';
import { Messages } from '@/messages/auth';
import { getIntl } from '@/messages/catalogue';
import { announce } from '@/services/notices/announce';
import { deviceFields } from '@/services/session/signInBody';
import { toNationalNumber } from '@/services/words/phoneNumber';
import type { SignInFields } from '@/state';
import { fetchReply } from './calls';
import { addDetails, getDialCode, type SignInFlow, track } from './signInFlow';
import { signUp } from './signUp';
import { validateSignIn } from './validateSignIn';
import { withSpinner } from './withSpinner';

/** A switch names its workplace. For a sign-in the service lists those of the user. */
const inShop = ({ mode, shop }: SignInFlow): SignInFields => (mode === 'switch' ? { shop_id: shop?.id } : {});

export function validatePhone(flow: SignInFlow, typed: string, isSpecial = false) {
  track(flow, 'Press Phone');
  Keyboard.dismiss();
  const phone = toNationalNumber(typed);
  if (flow.mode === 'signup') {
    // `signUp` is handed just the flow and the kind of contact, so the number has to be in the
    // flow before the call.
    addDetails(flow, { phone });
    return signUp(flow, 'phone');
  }
  // Spreading an empty object adds no key, so an ordinary request doesn't contain the field at
  // all.
  const special = isSpecial ? { is_special_verification: 100 } : {};
  const params = { phone_code: getDialCode(), phone, fullname: '', ...special, ...inShop(flow) };
  return validateSignIn(flow, params, 'phone');
}

/** Tells the user if the address is unknown; the sign-in itself would only say that nothing was found. */
const findEmail = (flow: SignInFlow, email: string) =>
  withSpinner(async () => {
    const body = { email, provider: 'email', stage: 'validate', ...deviceFields() };
    const { shops, shop, email_not_verified } = await fetchReply('auth/signin-v2', body);
    // An address that isn't verified yet counts as known too. The reply itself is dropped:
    // `validateSignIn` starts again from the address alone.
    if (shops?.length || shop || email_not_verified) return () => validateSignIn(flow, { email }, 'email');
    return () => announce(getIntl().formatMessage(Messages.email_not_exist));
  });

export function validateEmail(flow: SignInFlow, email: string) {
  track(flow, 'Press Email');
  Keyboard.dismiss();
  if (flow.mode === 'signup') {
    addDetails(flow, { email });
    return signUp(flow, 'email');
  }
  // A switch skips `findEmail`, whose request names no workplace, and goes on with its own
  // `shop_id`.
  if (flow.mode === 'switch') return validateSignIn(flow, { email, ...inShop(flow) }, 'email');
  return findEmail(flow, email);
}
