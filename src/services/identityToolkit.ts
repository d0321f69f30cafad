import { config } from '@/platform/config';
import { send } from '@/platform/http';
import { RestError } from './restError';

/** Google's service for accounts, which answers in words of its own, and with status 400 when it refuses. */
interface Answer {
  readonly idToken?: string;
  readonly email?: string;
  /** The address belongs to an account that is entered in another way. */
  readonly needConfirmation?: boolean;
  readonly signinMethods?: readonly string[];
  readonly error?: { readonly message?: string };
}

const codes: Readonly<Record<string, string>> = {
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
    /** Whose account it is about, when the service tells. */
    readonly email?: string,
  ) {
    super(message, {});
  }
}

/** Stand-in services need no key. */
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
  // "CODE", or "CODE : Words".
  const [word = '', words = ''] = answer.error?.message?.split(' : ') ?? [];
  throw new AccountRefusal(codes[word] ?? word, words);
}
