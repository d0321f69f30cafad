interface Claims {
  readonly exp?: number;
  readonly iat?: number;
  readonly nbf?: number;
  readonly jti?: string;
}

/** Undefined if the token is no web token. */
function readClaims(token: string): Claims | undefined {
  try {
    const [, claims = ''] = token.split('.');
    return JSON.parse(atob(claims.replaceAll('-', '+').replaceAll('_', '/')));
  } catch {}
}

export const hasExpired = (token: string) => (readClaims(token)?.exp ?? Infinity) < Date.now() / 1000;

/** The same for all tokens that a user has in one workplace: only these four claims change with a renewal. */
export function ownerOf(token: string) {
  const { exp: _, iat: __, nbf: ___, jti: ____, ...owner } = readClaims(token) ?? { token };
  return JSON.stringify(owner);
}
