/*
 * Signs a person in or up with the access token of a provider. Both ways first send the token with
 * the stage `validate`, and the reply decides what follows: a choice of workplace, a notice, more
 * details or the final request. Each step runs inside `travel` and returns either a function for
 * the next step or the sign-in itself. The `visit` goes along through all of them and takes up
 * what the replies reveal.
 */
import { chooseShop } from '@/effects/signin/chooseShop';
import { sessionFields, signInMark, signUpMark, utm_source } from '@/services/signInBody';
import { ask, type Fields, signIn } from './calls';
import { askDetails } from './details';
import { showEmailNotVerified } from './emails';
import { enterOrTell } from './signUp';
import { travel } from './travel';
import { learn, type Visit } from './visit';

/** Who vouches for the person: an account of Google's service, or Microsoft itself. */
type Provider = 'social' | 'azure';

/** With the proof, in this workplace or in the one that the service finds. */
const enterShop = (visit: Visit, shop: Visit['shop'], provider: Provider): Promise<void> =>
  travel(async () => {
    const path = `auth/signin/${provider}`;
    const body = {
      access_token: visit.accessToken,
      shop_username: shop?.shop_username,
      ...sessionFields(),
      ...signInMark(),
    };
    // Has to come before the sign-in, since this reply tells whether a workplace must still be
    // chosen and which name to sign in with.
    const reply = await ask(path, { ...body, stage: 'validate' });
    if (reply.email_not_verified) return () => showEmailNotVerified(reply);
    if (reply.email) learn(visit, { email: reply.email });
    const { shops, shop_username } = reply;
    // A choice starts this function again with the chosen shop, so the token is validated once
    // more, now for that workplace.
    if (shops?.length) return () => chooseShop(shops, chosen => enterShop(visit, chosen, provider));
    // Comes after the spread, so the name from the reply replaces the one in `body`.
    return signIn(path, { ...body, shop_username, email_not_verified_200: 1 });
  });

/** Somebody whom the service knows already signs in instead, at once when there is but one workplace. */
const validateProviderSignUp = (visit: Visit, provider: Provider) =>
  travel(async () => {
    const reply = await ask(`auth/signup/${provider}`, {
      access_token: visit.accessToken,
      referral_code: visit.referralCode || undefined,
      stage: 'validate',
      ...signInMark(),
    });
    const { shops, email, fullname, name } = reply;
    if (shops?.length === 1) return () => enterShop(visit, shops[0], provider);
    if (shops?.length) return () => chooseShop(shops, shop => enterShop(visit, shop, provider));
    // A name that the person has already given wins. An empty one falls through to `fullname` and
    // then to `name`.
    learn(visit, { email, fullname: visit.details.fullname || fullname || name });
    return () => askDetails(visit, 'email', details => finishProviderSignUp(visit, details, provider));
  });

const finishProviderSignUp = (visit: Visit, details: Fields, provider: Provider) =>
  travel(async () => {
    // The details are spread first, so none of them can replace the token, the stage or the other
    // fixed fields.
    const reply = await ask(`auth/signup/${provider}`, {
      ...details,
      access_token: visit.accessToken,
      stage: 'signup',
      is_no_user_creation: 1,
      referral_code: visit.referralCode || null,
      ...signUpMark(),
      utm_source,
    });
    return () => enterOrTell(reply);
  }, false);

export function enterByProvider(visit: Visit, provider: Provider) {
  if (visit.mode === 'signup') return validateProviderSignUp(visit, provider);
  return enterShop(visit, visit.shop, provider);
}
