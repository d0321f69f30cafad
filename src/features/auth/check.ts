/*
 * Looks up the account behind a phone number or an e-mail address and picks what follows. Each
 * case ends in a function for the next step, handed back to `travel`: a notice, a choice of
 * workplace, or the proof of identity. Choosing a workplace runs the same check again with its id.
 * Once a single workplace and user are known, they are gathered in an `Account` for the second
 * step.
 */
import { chooseShop } from '@/effects/signin/chooseShop';
import { showSignInAlert } from '@/effects/signin/signInAlert';
import { sessionFields, signInMark } from '@/services/signInBody';
import { ask, type Fields, verify } from './calls';
import { showEmailNotVerified } from './emails';
import { type Account, completeVerification, openVerificationChoice } from './secondStep';
import { travel } from './travel';
import { getDialCode, learn, type Visit } from './visit';

/** An account that is entered by phone alone gets its code at once. */
async function verifyByPhone(account: Account) {
  // A reply without a code isn't an error here: the user gets the choice of methods, along with
  // that reply.
  const { shop, user } = account.data;
  const reply = await verify({
    provider: 'phone',
    phone: user.phone,
    phone_code: getDialCode(),
    shop_id: shop.id,
    is_special_verification: account.params.is_special_verification,
  });
  const otp = reply.data?.otp;
  if (!otp) return () => openVerificationChoice(account, reply);
  return () => completeVerification(account, 'phone', String(otp), true);
}

/** Asks whose sign-in this is, in which workplace, and how they can prove it. */
export const validateSignIn = (visit: Visit, params: Fields, provider: 'phone' | 'email') =>
  travel(async () => {
    // After a choice of workplace, `params` is the body of the round before plus `shop_id`. The
    // fields behind the spread replace their older values.
    const body = { ...params, provider, ...sessionFields(), stage: 'validate', ...signInMark() };
    const reply = await ask('auth/signin-v2', body);
    if (reply.email_not_verified) return () => showEmailNotVerified(reply);
    if (reply.email) learn(visit, { email: reply.email });

    const { shops, shop, user, signin_methods } = reply;
    // Has to come before the check for a single `shop`, or a reply that only lists workplaces
    // would end in the alert.
    if (shops?.length)
      return () => chooseShop(shops, ({ id }) => validateSignIn(visit, { ...body, shop_id: id }, provider));
    if (!shop || !user || !signin_methods?.length) return () => showSignInAlert();
    const account: Account = {
      params,
      body: { ...body, user_id: user.id },
      data: { shop, user, signin_methods },
    };
    // True only if phone is the sole method: ['phone', 'email'] joins to 'phone,email' and leads
    // to the choice.
    if (signin_methods.join() === 'phone') return verifyByPhone(account);
    return () => openVerificationChoice(account);
  });
