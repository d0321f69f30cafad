/*
 * Serves and changes a company's posts, with their categories, files and confirmations. Posts are
 * held with bare ids of units and people, and `show` turns these into names just before a post
 * goes out. An edit builds a new post and puts it at the index that `findPost` gave, so the list
 * must not change between the two steps. Confirming is the exception: it changes a Map inside the
 * held post.
 */
import { type Member, personOf } from '../company/members';
import { notify } from '../company/notifications';
import {
  type Audience,
  categoriesOf,
  everybody,
  findPost,
  mayRead,
  type Post,
  postsOf,
} from '../company/posts';
import { DAY_TIME, serverTime } from '../company/serverTime';
import type { StoredFile } from '../company/uploads';
import { storeFiles } from '../company/uploads';
import { pagedList } from '../pages';
import { listed } from '../query';
import { Refusal } from '../reply';
import type { MemberCall, Routes } from '../route';
import { shopOf } from '../shop';
import { employeeOf } from '../staff';
import { tasksOf } from '../tasks/tasks';

const SECTION = 71;

/**
 * Leaves `confirmed` out of the reply and sends only whether the caller has confirmed.
 */
function show(call: MemberCall, post: Post) {
  const { company, member } = call;
  const { user_id, confirmed, regions, branches, departments, employees, ...rest } = post;
  const shop = shopOf(call);
  const category = categoriesOf(company).find(({ id }) => id === post.cat_id);
  // The result follows the order of the shop's units, and an id that the shop does not have drops
  // out.
  const named = (units: readonly { readonly id: number; readonly name: string }[], ids: readonly number[]) =>
    units.filter(({ id }) => ids.includes(id)).map(({ id, name }) => ({ id, name }));
  return {
    ...rest,
    category,
    cat_name: category?.name,
    is_confirm: confirmed.has(member.user_id) ? 1 : 0,
    regions: named(shop.regions, regions),
    branches: named(shop.branches, branches),
    departments: named(shop.departments, departments),
    employees: employees.map(id => personOf(company.members, id)),
    created_user: personOf(company.members, user_id),
  };
}

const store = (call: MemberCall, at: number, post: Post) => {
  postsOf(call.company)[at] = post;
  return show(call, post);
};

const TEXTS = ['title', 'message'] as const;
const NUMBERS = ['cat_id', 'is_pin', 'required_read'] as const;

/** What the body leaves out stays as it is. */
function read(body: MemberCall['body']): Partial<Post> {
  // The keys of `everybody` double as the list of audience fields to take over.
  const lists = Object.keys(everybody) as (keyof Audience)[];
  // Tests for the key, not the value, so an empty title or an empty list replaces the old one
  // instead of counting as left out.
  return Object.fromEntries([
    ...TEXTS.flatMap(name => (name in body ? [[name, String(body[name])]] : [])),
    ...NUMBERS.flatMap(name => (name in body ? [[name, Number(body[name])]] : [])),
    ...lists.flatMap(name => (name in body ? [[name, (body[name] as unknown[]).map(Number)]] : [])),
  ]);
}

const isReader = (call: MemberCall, post: Post, member: Member) =>
  mayRead(post, member, employeeOf(call.company, shopOf(call), member));

function search(call: MemberCall) {
  const { company, member, query } = call;
  const words = (query.keyword ?? '').trim().toLowerCase();
  // One wanted id is enough, so wanted ids 2 and 3 let a post of category 3 through. Without
  // wanted ids every post passes; with some, a post whose own list is empty does not.
  const fits = (name: string, own: readonly number[]) => {
    const wanted = listed(query, name);
    return !wanted.length || own.some(id => wanted.includes(`${id}`));
  };
  return postsOf(company).filter(
    post =>
      isReader(call, post, member) &&
      post.title.toLowerCase().includes(words) &&
      fits('category_ids', [post.cat_id]) &&
      fits('region_ids', post.regions) &&
      fits('branch_ids', post.branches) &&
      fits('department_ids', post.departments),
  );
}

export const routes: Routes = {
  'GET message/category-list': ({ company }) => categoriesOf(company),
  'GET news/list-category': ({ company, query }) => pagedList(categoriesOf(company), query),
  'GET news/list-section': () => ({ items: [{ id: SECTION, name: 'Thông báo' }] }),
  'POST news/add-category': ({ company, body }) => {
    if (Number(body.section_id) !== SECTION) throw new Refusal(1, 'Không tìm thấy chuyên mục.');
    // The next id comes from the length, which stays unique only while the held ids run from 1
    // without gaps.
    const category = { id: categoriesOf(company).length + 1, name: String(body.name) };
    categoriesOf(company).push(category);
    return category;
  },

  'GET message/message-list': call => {
    const { items, meta } = pagedList(search(call), call.query);
    return { items: items.map(post => show(call, post)), meta };
  },
  'GET message/detail': call => show(call, findPost(call, call.query.id).held),
  /** Posts and tasks have no ids in common. */
  'GET file/list': call => {
    const { object_id } = call.query;
    const task = tasksOf(call.company).find(({ id }) => `${id}` === object_id);
    // `findPost` is asked only when no task has the id.
    return pagedList<StoredFile>((task ?? findPost(call, object_id).held).files, call.query);
  },

  'POST message/message-add': call => {
    const { company, member, body } = call;
    // The 0 gives the first post id 1; without it, the maximum of an empty list would be
    // -Infinity.
    const id = 1 + Math.max(0, ...postsOf(company).map(one => one.id));
    const created_at = serverTime().format(DAY_TIME);
    const blank = { title: '', message: '', cat_id: 0, is_pin: 0, required_read: 0, files: [], ...everybody };
    // Later entries win, so fields that the body sends replace the blanks, and id, time and author
    // are set last.
    postsOf(company).unshift({
      ...blank,
      ...read(body),
      id,
      created_at,
      user_id: member.user_id,
      confirmed: new Map(),
    });
    const { held } = findPost(call, id);
    // `isReader` works with the shop of this call, so only members of the author's shop are
    // tested.
    const readers = company.members.filter(
      one => one.shop_id === member.shop_id && one.user_id !== member.user_id && isReader(call, held, one),
    );
    notify(
      company,
      member,
      readers.map(({ user_id }) => user_id),
      {
        source: 'image',
        title: `${member.name} đã đăng tin “${held.title}”`,
        data: { activity: 'INFORMATION_DETAIL', data: { id } },
      },
    );
    return show(call, held);
  },
  'POST message/message-update': call => {
    const { at, held } = findPost(call, call.body.id);
    // The copy shares the `confirmed` Map with the old post, so an edit keeps the confirmations.
    return store(call, at, { ...held, ...read(call.body) });
  },
  'POST message/update-file': call => {
    const { at, held } = findPost(call, call.body.message_id);
    // The field may occur several times, once for each file to remove.
    const removed = call.fields.filter(([name]) => name === 'remove_file_ids[]').map(([, id]) => Number(id));
    const kept = held.files.filter(({ id }) => !removed.includes(id));
    return store(call, at, { ...held, files: [...kept, ...storeFiles(call, 'files[]')] });
  },
  'POST message/message-delete': call => {
    postsOf(call.company).splice(findPost(call, call.body.id).at, 1);
  },

  'POST message/confirm': call => {
    // Confirming again overwrites the time but adds no second row.
    findPost(call, call.body.id).held.confirmed.set(call.member.user_id, serverTime().format(DAY_TIME));
  },
  'GET message/list-user-confirm': call => {
    const { company, query } = call;
    const rows = [...findPost(call, query.id).held.confirmed].map(([user_id, confirm_at]) => ({
      ...personOf(company.members, user_id),
      confirm_at,
    }));
    const { items, meta } = pagedList(rows, query);
    return { item: items, meta };
  },
};
