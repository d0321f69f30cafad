import type { Company } from '../company';
import { type Announcement, announcementsOf, categories } from '../company/announcements';
import { personOf } from '../company/members';
import { DAY_TIME, serverTime } from '../company/serverTime';
import { Refusal } from '../reply';
import type { Call, Routes } from '../route';

const PAGE = 10;

function show({ members }: Company, { user_id, ...announcement }: Announcement) {
  const cat_name = categories.find(({ id }) => id === announcement.cat_id)?.name;
  return { ...announcement, cat_name, created_user: personOf(members, user_id) };
}

function find({ company, body }: Call) {
  const at = announcementsOf(company).findIndex(({ id }) => `${id}` === `${body.id}`);
  const held = announcementsOf(company)[at];
  if (!held) throw new Refusal(1, 'Thông báo này không còn nữa.');
  return { at, held };
}

const read = ({ body }: Call) => ({
  cat_id: Number(body.cat_id),
  message: String(body.message),
  is_pin: Number(body.is_pin),
});

export const routes: Routes = {
  'GET message/category-list': () => categories,

  'GET message/message-list': ({ company, query }) => {
    const first = (Number(query.page ?? 1) - 1) * PAGE;
    return announcementsOf(company)
      .slice(first, first + PAGE)
      .map(one => show(company, one));
  },

  'POST message/message-add': call => {
    const { company, member } = call;
    const id = 1 + Math.max(0, ...announcementsOf(company).map(one => one.id));
    const created_at = serverTime().format(DAY_TIME);
    const added = { ...read(call), id, created_at, user_id: member.user_id };
    announcementsOf(company).unshift(added);
    return show(company, added);
  },

  'POST message/message-update': call => {
    const { at, held } = find(call);
    const updated = { ...held, ...read(call) };
    announcementsOf(call.company)[at] = updated;
    return show(call.company, updated);
  },

  'POST message/message-delete': call => {
    announcementsOf(call.company).splice(find(call).at, 1);
  },
};
