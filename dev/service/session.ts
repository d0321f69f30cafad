/*
 * Builds the data that a completed sign-in returns: the tokens, the organization record of the
 * member and their menu. `sessionOf` puts these together and takes the organization from
 * `organizationOf`, which joins the member with their shop, branch, group and profile by id or
 * role.
 */
import type { Company, Member } from './company';
import { groups } from './company/groups';
import { menuOf } from './menu';
import { profileOf } from './staff';
import { createTokens } from './tokens';

export function organizationOf(company: Company, member: Member) {
  const { user_id, name, phone, email } = member;
  const shop = company.shops.find(({ id }) => id === member.shop_id);
  const branch_obj = shop?.branches.find(({ id }) => id === member.branch_id);
  const group = groups.find(({ client_role }) => client_role === member.client_role)?.name;
  // Without a shop there is no profile either, so `position` falls back to the name of the group
  // and `department_id` stays undefined.
  const profile = shop && profileOf(company, shop, member);
  return {
    ...member,
    organization_id: member.id,
    shop_username: shop?.username,
    phone_code: 84,
    is_demo_account: 0,
    group,
    position: shop?.positions.find(({ id }) => id === profile?.position_id)?.name ?? group,
    shop_obj: { id: shop?.id, name: shop?.name },
    region_id: branch_obj?.region?.id,
    region_obj: branch_obj?.region,
    branch_obj,
    department_id: profile?.department_id,
    user: { _id: String(user_id), id: user_id, name, phone, email },
  };
}

/** The content of the last reply of a sign-in. */
export function sessionOf(company: Company, member: Member) {
  const tokens = createTokens(member.phone, member.shop_id);
  return {
    ...tokens,
    token: tokens.api_token,
    organization: organizationOf(company, member),
    mobile_menu: menuOf(member),
  };
}
