import { chooseShop } from '@/effects/signin/chooseShop';
import { sessionFields, signInMark, signUpMark, utm_source } from '@/services/session/signInBody';
import type { SignInFields } from '@/state';
import { askDetails } from './askDetails';
import { fetchReply, signIn } from './calls';
import { showEmailNotVerified } from './emails';
import { addDetails, type SignInFlow } from './signInFlow';
import { enterOrTell } from './signUp';
import { withSpinner } from './withSpinner';

/** Who confirms the user's identity: Firebase, on behalf of most providers, or Microsoft itself. */
type Provider = 'social' | 'azure';

/** Signs in to the given workplace or, without one, to the one that the service finds. */
const enterShop = (flow: SignInFlow, shop: SignInFlow['shop'], provider: Provider): Promise<void> =>
  withSpinner(async () => {
    const path = `auth/signin/${provider}` as const;
    const body = {
      access_token: flow.accessToken,
      shop_username: shop?.shop_username,
      ...sessionFields(),
      ...signInMark(),
    };
    const reply = await fetchReply(path, { ...body, stage: 'validate' });
    if (reply.email_not_verified) return () => showEmailNotVerified(reply);
    if (reply.email) addDetails(flow, { email: reply.email });
    const { shops, shop_username } = reply;
    if (shops?.length) return () => chooseShop(shops, chosen => enterShop(flow, chosen, provider));
    return signIn(path, { ...body, shop_username, email_not_verified_200: 1 });
  });

/** Users whom the service already knows are signed in instead, right away if they have only one workplace. */
const validateProviderSignUp = (flow: SignInFlow, provider: Provider) =>
  withSpinner(async () => {
    const reply = await fetchReply(`auth/signup/${provider}`, {
      access_token: flow.accessToken,
      referral_code: flow.referralCode || undefined,
      stage: 'validate',
      ...signInMark(),
    });
    const { shops, email, fullname, name } = reply;
    if (shops?.length === 1) return () => enterShop(flow, shops[0], provider);
    if (shops?.length) return () => chooseShop(shops, shop => enterShop(flow, shop, provider));
    addDetails(flow, { email, fullname: flow.details.fullname || fullname || name });
    // Some providers don't share the address. One that was typed before may be wrong.
    return () => askDetails(flow, 'email', details => finishProviderSignUp(flow, details, provider), !!email);
  });

const finishProviderSignUp = (flow: SignInFlow, details: SignInFields, provider: Provider) =>
  withSpinner(async () => {
    const reply = await fetchReply(`auth/signup/${provider}`, {
      ...details,
      access_token: flow.accessToken,
      stage: 'signup',
      is_no_user_creation: 1,
      referral_code: flow.referralCode || null,
      ...signUpMark(),
      utm_source,
    });
    return () => enterOrTell(reply);
  });

export function enterByProvider(flow: SignInFlow, provider: Provider) {
  if (flow.mode === 'signup') return validateProviderSignUp(flow, provider);
  return enterShop(flow, flow.shop, provider);
}
