/*
 * Builds the requests of the code flow from one set of props, so that all of them name the same
 * user, shop and purpose. A code is checked by checkOwn or checkFirebase, depending on the proof,
 * and fetchPage then asks for the link.
 */
import { postRequest, unAuthPostRequest } from '@/services/rest/restClient';
import type { SignInFields } from '@/state';
import type { ForgottenPasswordProps } from '../props';

interface Proof {
  readonly otp?: string;
  readonly firebase_token?: string;
}

/** The calls with which a code is sent again, checked, and exchanged for the page where the password is chosen. */
export function passwordCalls({
  provider,
  user,
  shop,
  phone_code,
  isSetPassword,
  otp,
}: ForgottenPasswordProps) {
  const type = isSetPassword ? 'set-password' : 'forgot-password';
  const { email } = user;
  // An empty phone also falls back to the username, whereas the id below gives way only to null or
  // undefined.
  const phone = user.phone || user.username;
  const user_id = user.id ?? user._id;
  const shop_id = shop?.id;
  // A code that came with the props makes the provider "direct" in both checks, even if it is an
  // empty string.
  const isDirect = otp !== undefined;

  const ask = (body: SignInFields) => unAuthPostRequest('auth/verification', body);

  return {
    phone,

    resend: () => ask({ provider, email, phone, phone_code, stage: 'resend-otp', type, shop_id, user_id }),

    // Setting a password by e-mail sends both phone and email; a forgotten one by e-mail sends
    // only email.
    checkOwn: (proof: Proof) =>
      ask({
        provider: isDirect ? 'direct' : provider,
        stage: 'validate',
        type,
        ...proof,
        user_id,
        shop_id,
        ...((provider === 'phone' || isSetPassword) && { phone, phone_code }),
        ...(provider === 'email' && { email }),
      }),

    checkFirebase(proof: Proof) {
      // Setting a password goes through postRequest, a forgotten one through the call without
      // authorization.
      const send = isSetPassword ? postRequest : unAuthPostRequest;
      const by = isDirect ? 'direct' : 'phone';
      const body = { provider: by, stage: 'validate', type, ...proof, phone, phone_code, shop_id };
      return send('auth/verification', body);
    },

    async fetchPage() {
      const { data } = await unAuthPostRequest('auth/forgot-password', {
        provider,
        stage: 'get-forgot-password-link',
        shop_id,
        user_id,
      });
      // Gives undefined if the answer has no data, so the caller must expect a missing link.
      return data?.reset_password_link;
    },
  };
}
