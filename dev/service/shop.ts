import { HttpError } from './reply';
import type { MemberCall } from './route';

/** The workplace of whoever makes the call. */
export function shopOf({ company, member }: MemberCall) {
  const shop = company.shops.find(({ id }) => id === member.shop_id);
  if (!shop) throw new HttpError(404);
  return shop;
}
