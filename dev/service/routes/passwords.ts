import { passwordOf, passwordsOf } from '../passwords';
import type { Reply } from '../reply';
import type { ForeignRoutes } from '../route';

const refuse = (message: string): Reply => ({ status: 400, body: { error: { code: 400, message } } });

/** The token is simply the e-mail address: nothing here needs to be secret. */
const accept = (email: unknown): Reply => ({ status: 200, body: { email, idToken: email } });

/** Answers like Google's Identity Toolkit, which keeps these accounts. */
export const foreignRoutes: ForeignRoutes = {
  'POST /v1/accounts:signInWithPassword': ({ company, body }) => {
    const known = passwordOf(company, String(body.email));
    return known && known === body.password ? accept(body.email) : refuse('INVALID_LOGIN_CREDENTIALS');
  },
  'POST /v1/accounts:signUp': ({ company, body }) => {
    if (passwordOf(company, String(body.email))) return refuse('EMAIL_EXISTS');
    passwordsOf(company).set(String(body.email), String(body.password));
    return accept(body.email);
  },
  /** Here too, the provider's token is the e-mail address. */
  'POST /v1/accounts:signInWithIdp': ({ body }) => {
    const proof = new URLSearchParams(String(body.postBody));
    return accept(proof.get('id_token') ?? proof.get('access_token'));
  },
  'POST /v1/accounts:createAuthUri': () => ({ status: 200, body: { signinMethods: ['google.com'] } }),
  'POST /v1/accounts:update': ({ company, body }) => {
    passwordsOf(company).set(String(body.idToken), String(body.password));
    return accept(body.idToken);
  },
};
