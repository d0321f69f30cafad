import { findPlaces, toChoices } from '../people';
import { Refusal } from '../reply';
import type { OpenRoutes, Routes } from '../route';
import { organizationOf } from '../session';
import { findCaller } from '../sessions';
import { createTokens, readValidToken } from '../tokens';

export const openRoutes: OpenRoutes = {
  'POST auth/token/refresh': ({ company, body }) => {
    const claims = readValidToken('refresh', body.refresh_token);
    if (!claims || !findCaller(company, claims)) throw new Refusal(1, 'Phiên đăng nhập đã hết hạn.');
    const { api_token, refresh_token } = createTokens(
      claims.phone,
      claims.shop_id,
      undefined,
      claims.session,
    );
    return { token: api_token, refresh_token };
  },
};

export const routes: Routes = {
  'GET auth/organization': ({ company, member }) => organizationOf(company, member),
  'POST auth/logout': () => {},
  'GET shop/list-shop': ({ company, member }) =>
    toChoices(company, findPlaces(company, { phone: member.phone, email: member.email })),
  'POST /api/user/update': ({ member, body }) => ({ name: body.name ?? member.name }),
};
