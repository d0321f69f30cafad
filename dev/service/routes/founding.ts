/*
 * Stores what a founder says about a company and founds further ones for somebody who is already a
 * member. Both ways end in describe, which writes name and address to one shop, ticks its first
 * onboarding step and marks its founding, if there is one. Founding adds a newcomer first, because
 * describe needs the new shop_id, and answers with the tokens of a session for the new member.
 */
import { foundingsOf } from '../company/foundings';
import { addNewcomer } from '../people';
import { Refusal } from '../reply';
import type { MemberCall, Routes } from '../route';
import { sessionOf } from '../session';
import { completeStep } from '../shop';

const fields = {
  main_business: [
    { id: 501, name: 'Sản xuất', key: 'production' },
    { id: 502, name: 'Bán lẻ', key: 'retailer' },
    { id: 503, name: 'Phân phối', key: 'distribution' },
    { id: 504, name: 'Xây dựng', key: 'building' },
    { id: 505, name: 'Bệnh viện, phòng khám', key: 'hospital' },
  ],
  other: [
    { id: 511, name: 'Nhà hàng, quán cà phê' },
    { id: 512, name: 'Khách sạn' },
    { id: 513, name: 'Giáo dục và đào tạo' },
    { id: 514, name: 'Vận tải' },
  ],
};

function describe({ company, body }: MemberCall, shop_id: number) {
  if (!body.shop_name) throw new Refusal(400, 'Vui lòng nhập tên công ty.');
  const at = company.shops.findIndex(({ id }) => id === shop_id);
  const shop = company.shops[at];
  // An unknown shop is passed over silently, and the route still answers as usual.
  if (!shop) return;
  const { shop_name, address } = body;
  company.shops[at] = { ...shop, name: String(shop_name), address: String(address ?? '') };
  // The copy stored above shares its onboardingSteps with the old shop object, so ticking the step
  // here shows in the stored shop too.
  const [step] = shop.onboardingSteps;
  if (step) step.is_done = 1;
  const founding = foundingsOf(company).get(shop_id);
  if (founding) founding.isDescribed = true;
}

/** What a founder tells about a company, and the founding of a further one. */
export const routes: Routes = {
  'GET element/list-business-field': () => fields,

  'POST shop/update-user-and-shop-name': call => {
    describe(call, call.member.shop_id);
    return null;
  },

  'POST shop/register-demo': completeStep,

  'POST auth/new-business': call => {
    const { company, member } = call;
    const { name, phone, email } = member;
    // The newcomer takes over the caller's user_id, so one person has a member entry for each
    // business under the same id.
    const founder = { ...addNewcomer(company, { name, phone, email }), user_id: member.user_id };
    // This counts on addNewcomer having put the newcomer last in members; the entry with the
    // caller's user_id then takes that place.
    company.members[company.members.length - 1] = founder;
    // The shop is the founder's new one, not that of call.member, whose name must stay.
    describe(call, founder.shop_id);
    const { api_token, refresh_token } = sessionOf(company, founder);
    return { api_token, refresh_token };
  },
};
