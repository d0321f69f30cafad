import { config } from '@/platform/config';
import { send } from '@/platform/network/http';
import { RestError } from '../rest/restError';

/** A reply of Google's Identity Toolkit, which keeps the accounts. A refusal has status 400 and `error`. */
interface Answer {
  readonly idToken?: string;
  readonly email?: string;
  /** The address belongs to an account that uses another way to sign in. */
  readonly needConfirmation?: boolean;
  readonly signinMethods?: readonly string[];
  readonly error?: { readonly message?: string };
}

/** The codes of Firebase's own libraries for these errors: `authErrors.ts` explains both alike. */
const firebaseCodes: Readonly<Record<string, string>> = {
  EMAIL_EXISTS: 'auth/email-already-in-use',
  INVALID_EMAIL: 'auth/invalid-email',
  INVALID_IDP_RESPONSE: 'auth/invalid-credential',
  INVALID_PASSWORD: 'auth/wrong-password',
  INVALID_LOGIN_CREDENTIALS: 'auth/wrong-password',
  OPERATION_NOT_ALLOWED: 'auth/operation-not-allowed',
  TOO_MANY_ATTEMPTS_TRY_LATER: 'auth/too-many-requests',
  USER_DISABLED: 'auth/user-disabled',
  WEAK_PASSWORD: 'auth/weak-password',
};

export class AccountRefusal extends RestError {
  constructor(
    readonly code: string,
    message: string,
    /** The e-mail address of the account, if it was returned. */
    readonly email?: string,
  ) {
    super(message, {});
  }
}

/** The stand-in service needs no key. */
export const hasAccounts = () => !!(config.FIREBASE_API_KEY || config.SERVICE);

export async function callAccounts(operation: string, body: object): Promise<Answer> {
  const host = config.SERVICE || 'https://identitytoolkit.googleapis.com';
  const reply = await send({
    method: 'POST',
    url: `${host}/v1/accounts:${operation}?key=${config.FIREBASE_API_KEY}`,
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ ...body, returnSecureToken: true }),
    timeoutMs: 15_000,
  });
  const answer: Answer = JSON.parse(await reply.text());
  if (reply.status === 200) return answer;
  // The message is "CODE" or "CODE : An explanation".
  const [code = '', explanation = ''] = answer.error?.message?.split(' : ') ?? [];
  throw new AccountRefusal(firebaseCodes[code] ?? code, explanation);
}
