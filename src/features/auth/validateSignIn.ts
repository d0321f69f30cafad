import { chooseShop } from '@/effects/signin/chooseShop';
import { showSignInAlert } from '@/effects/signin/signInAlert';
import { sessionFields, signInMark } from '@/services/session/signInBody';
import type { SignInFields } from '@/state';
import { fetchReply, verify } from './calls';
import { showEmailNotVerified } from './emails';
import { type Account, completeVerification, openVerificationChoice } from './secondStep';
import { addDetails, getDialCode, type SignInFlow } from './signInFlow';
import { withSpinner } from './withSpinner';

/** An account that can only be verified by phone gets its code right away. */
async function verifyByPhone(account: Account) {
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

/** Finds out who is signing in, to which workplace, and how they can verify it. */
export const validateSignIn = (flow: SignInFlow, params: SignInFields, provider: 'phone' | 'email') =>
  withSpinner(async () => {
    const body = { ...params, provider, ...sessionFields(), stage: 'validate', ...signInMark() };
    const reply = await fetchReply('auth/signin-v2', body);
    if (reply.email_not_verified) return () => showEmailNotVerified(reply);
    if (reply.email) addDetails(flow, { email: reply.email });

    const { shops, shop, user, signin_methods } = reply;
    if (shops?.length)
      return () => chooseShop(shops, ({ id }) => validateSignIn(flow, { ...body, shop_id: id }, provider));
    if (!shop || !user || !signin_methods?.length) return () => showSignInAlert();
    const account: Account = {
      params: { ...params, provider },
      body: { ...body, user_id: user.id },
      data: { shop, user, signin_methods },
    };
    if (signin_methods.join() === 'phone') return verifyByPhone(account);
    return () => openVerificationChoice(account);
  });
