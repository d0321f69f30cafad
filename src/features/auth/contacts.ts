import { Keyboard } from 'react-native';
import { Messages } from '@/messages/auth';
import { getIntl } from '@/messages/catalogue';
import { announce } from '@/services/announce';
import { toNationalNumber } from '@/services/phoneNumber';
import { deviceFields } from '@/services/signInBody';
import { ask, type Fields } from './calls';
import { validateSignIn } from './check';
import { signUp } from './signUp';
import { travel } from './travel';
import { getDialCode, learn, track, type Visit } from './visit';

/** A switch goes to the one workplace; a sign-in asks which there are. */
const inShop = ({ mode, shop }: Visit): Fields => (mode === 'switch' ? { shop_id: shop?.id } : {});

export function validatePhone(visit: Visit, typed: string, isSpecial = false) {
  track(visit, 'Press Phone');
  Keyboard.dismiss();
  const phone = toNationalNumber(typed);
  if (visit.mode === 'signup') {
    learn(visit, { phone });
    return signUp(visit, 'phone');
  }
  const special = isSpecial ? { is_special_verification: 100 } : {};
  const params = { phone_code: getDialCode(), phone, fullname: '', ...special, ...inShop(visit) };
  return validateSignIn(visit, params, 'phone');
}

/** An unknown address is told as such: the check itself would only say that nothing was found. */
const findEmail = (visit: Visit, email: string) =>
  travel(async () => {
    const body = { email, provider: 'email', stage: 'validate', ...deviceFields() };
    const { shops, shop, email_not_verified } = await ask('auth/signin-v2', body);
    if (shops?.length || shop || email_not_verified) return () => validateSignIn(visit, { email }, 'email');
    return () => announce(getIntl().formatMessage(Messages.email_not_exist));
  });

export function validateEmail(visit: Visit, email: string) {
  track(visit, 'Press Email');
  Keyboard.dismiss();
  if (visit.mode === 'signup') {
    learn(visit, { email });
    return signUp(visit, 'email');
  }
  if (visit.mode === 'switch') return validateSignIn(visit, { email, ...inShop(visit) }, 'email');
  return findEmail(visit, email);
}
