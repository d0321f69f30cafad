import { createHmac, randomUUID } from 'node:crypto';

/** Whom a token identifies. A refresh token can't be used for calls, nor an API token for a refresh. */
export interface Claims {
  readonly kind: 'api' | 'refresh';
  readonly phone: string;
  readonly shop_id: number;
  /** The same in all tokens since a sign-in. */
  readonly session: string;
  /** Seconds since 1970. */
  readonly exp: number;
}

const HOUR = 3600;
const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');
// Not secret: everybody may sign in as anybody in the made-up company.
const sign = (text: string) => createHmac('sha256', 'stand-in').update(text).digest('base64url');

function createToken(claims: Claims) {
  const text = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(claims)}`;
  return `${text}.${sign(text)}`;
}

const now = () => Math.floor(Date.now() / 1000);

/** `lifetime` is that of the API token, in seconds. A negative one makes an expired token. */
export function createTokens(
  phone: string,
  shop_id = 1,
  lifetime = 24 * HOUR,
  session: string = randomUUID(),
) {
  const claims = { phone, shop_id, session };
  return {
    api_token: createToken({ ...claims, kind: 'api', exp: now() + lifetime }),
    refresh_token: createToken({ ...claims, kind: 'refresh', exp: now() + 90 * 24 * HOUR }),
  };
}

/** Returns the claims of a token of this kind, unless it is invalid or has expired. */
export function readValidToken(kind: Claims['kind'], token: unknown): Claims | undefined {
  if (typeof token !== 'string') return;
  const [head, body = '', signature] = token.split('.');
  if (signature !== sign(`${head}.${body}`)) return;
  const claims: Claims = JSON.parse(Buffer.from(body, 'base64url').toString());
  return claims.kind === kind && claims.exp >= now() ? claims : undefined;
}
