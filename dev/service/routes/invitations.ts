/*
 * Keeps a join link and a waiting list for each shop. invitationOf hands out one mutable record
 * per shop_id, and the routes work on that same object. Generating a link also adds a guest,
 * closing it clears the url but keeps those waiting, and a decision takes people off the list and,
 * if confirmed, makes them members.
 */
import type { Member } from '../company';
import { createPart } from '../company/part';
import { pagedList } from '../pages';
import type { MemberCall, Routes } from '../route';
import { shopOf } from '../shop';

interface Invitation {
  url?: string;
  waiting: readonly Pick<Member, 'id' | 'name' | 'phone' | 'email'>[];
}

const guests = [
  { id: 7001, name: 'Đinh Hải Yến', phone: '0902000001', email: '' },
  { id: 7002, name: 'Cao Minh Trí', phone: '0902000002', email: 'tri@example.com' },
];

/**
 * Shop 1 starts with two guests; other shops get an empty record on first use.
 */
const invitationsOf = createPart(() => new Map<number, Invitation>([[1, { waiting: guests }]]));

function invitationOf({ company, member: { shop_id } }: MemberCall) {
  const all = invitationsOf(company);
  const invitation = all.get(shop_id) ?? { waiting: [] };
  // A fresh record has to be stored before it is returned, or changes made by the caller would be
  // lost.
  all.set(shop_id, invitation);
  return invitation;
}

/** Each new link is opened by somebody right away. */
function generate(call: MemberCall) {
  const invitation = invitationOf(call);
  const { username } = shopOf(call);
  const count = invitation.waiting.length;
  // With 12 members and 2 waiting, the id is 7114 and the phone 0903007114. Approval moves a guest
  // from one count to the other, so it does not lower the sum.
  const id = 7100 + call.company.members.length + count;
  const guest = { id, name: 'Vũ Ngọc Linh', phone: `0903${String(id).padStart(6, '0')}`, email: '' };
  invitation.waiting = [...invitation.waiting, guest];
  invitation.url = `https://hoxly.example/join/${username}-${id}`;
  return { url: invitation.url };
}

function decide(call: MemberCall) {
  const invitation = invitationOf(call);
  const { company, body, member } = call;
  const ids = Array.isArray(body.user_ids) ? body.user_ids : [];
  // Ids that are not waiting are ignored, so approving the same guest twice adds one member only.
  // The ids must be numbers, as includes does not convert.
  const meant = invitation.waiting.filter(({ id }) => ids.includes(id));
  // Those decided on leave the list whether they were accepted or refused.
  invitation.waiting = invitation.waiting.filter(guest => !meant.includes(guest));
  const { shop_id, branch_id } = member;
  // New members join the shop and branch of whoever decides, as plain employees.
  const place = { shop_id, branch_id, client_role: 'EMPLOYEE' as const, setting: {} };
  if (body.is_confirm) company.members.unshift(...meant.map(one => ({ ...one, ...place, user_id: one.id })));
  return { total: meant.length };
}

/** The link with which people ask to join, and those who have. */
export const routes: Routes = {
  'GET auth/shared-link/get': call => ({ url: invitationOf(call).url }),
  'GET auth/shared-link/generate': generate,
  'GET auth/shared-link/close': call => {
    invitationOf(call).url = undefined;
    return {};
  },
  'GET auth/shared-link/join-pending-employee-list': call =>
    pagedList(invitationOf(call).waiting, call.query),
  'POST auth/shared-link/approve-join-request': decide,
};
