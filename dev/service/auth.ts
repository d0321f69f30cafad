import type { Company, Member } from './company';
import { Refusal } from './reply';
import type { Call, Routes } from './route';
import { createTokens, readValidToken } from './tokens';

const GROUPS = { MANAGER: 'Quản lý', BRANCH: 'Trưởng chi nhánh', EMPLOYEE: 'Nhân viên' };

function organizationOf({ shops }: Company, member: Member) {
  const { user_id, name, phone, email } = member;
  const shop = shops.find(({ id }) => id === member.shop_id);
  return {
    ...member,
    organization_id: member.id,
    shop_username: shop?.username,
    phone_code: 84,
    is_demo_account: 0,
    group: GROUPS[member.client_role],
    shop_obj: { name: shop?.name },
    branch_obj: shop?.branches.find(({ id }) => id === member.branch_id),
    user: { _id: String(user_id), id: user_id, name, phone, email },
  };
}

export const openAuthRoutes: Routes<Call> = {
  'POST auth/token/refresh': ({ body }) => {
    const claims = readValidToken('refresh', body.refresh_token);
    if (!claims) throw new Refusal(1, 'Phiên đăng nhập đã hết hạn.');
    const { api_token, refresh_token } = createTokens(claims.phone, claims.shop_id);
    return { token: api_token, refresh_token };
  },
};

export const authRoutes: Routes = {
  'GET auth/organization': ({ company, member }) => organizationOf(company, member),
  'POST auth/logout': () => {},
};
