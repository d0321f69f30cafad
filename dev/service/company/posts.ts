/*
 * Keeps the posts of a company and decides who may read them. `postsOf` makes up 45 posts from
 * three texts, with exceptions for some positions, and `findPost` looks one up or refuses the
 * request. `mayRead` is separate from that lookup: finding a post says nothing about whether the
 * member may see it.
 */
import { Refusal } from '../reply';
import type { Company } from '.';
import { authorId, type Member } from './members';
import { createPart } from './part';
import { DAY_TIME, serverTime } from './serverTime';
import type { Unit } from './shops';
import type { StoredFile } from './uploads';

/** Whom a post is for. Empty lists leave nobody out. */
export interface Audience {
  /**
   * The four lists are alternatives. Matching one is enough, so a post for branch 11 and employee
   * 5003 also reaches 5003 in branch 13.
   */
  readonly regions: readonly number[];
  readonly branches: readonly number[];
  readonly departments: readonly number[];
  readonly employees: readonly number[];
}

/** A news post or an announcement in a chat room: the service keeps both in one list. */
export interface Post extends Audience {
  readonly id: number;
  readonly cat_id: number;
  readonly title: string;
  /**
   * Encoded with `encodeURIComponent`, so it has to be decoded before it is HTML again. The title
   * is plain text.
   */
  readonly message: string;
  readonly is_pin: number;
  readonly required_read: number;
  readonly files: readonly StoredFile[];
  readonly created_at: string;
  readonly user_id: number;
  /** When each reader has confirmed it, by user id. */
  readonly confirmed: Map<number, string>;
}

export const categoriesOf = createPart((): Unit[] => [
  { id: 1, name: 'Nội bộ' },
  { id: 2, name: 'Khuyến mãi' },
  { id: 3, name: 'Nhắc nhở' },
]);

/**
 * Spread first into each post, so that `SPECIAL` can still narrow it.
 */
export const everybody: Audience = { regions: [], branches: [], departments: [], employees: [] };

const TEXTS = [
  ['Họp toàn chi nhánh', '<p>Họp lúc <b>8 giờ sáng</b> thứ Hai, tại tầng 2.</p>'],
  ['Mua một tặng một', '<p>Áp dụng cho mọi loại trà trong tuần này.</p>'],
  [
    'Kiểm tra tủ lạnh, máy xay và toàn bộ thiết bị điện trước khi đóng cửa',
    '<ul><li>Tủ lạnh dưới 5 °C</li><li>Máy xay đã tắt</li></ul>',
  ],
] as const;

/**
 * Ids run from 900 down to 856, and the oldest post is 88 days old. The post at 3 has id 897 and
 * keeps the first text, but gets its own title and branches.
 */
const COUNT = 45;
/** By how many posts are newer. */
const SPECIAL: Readonly<Record<number, Partial<Post>>> = {
  0: { is_pin: 1, required_read: 1, title: 'Đồng phục mới từ thứ Hai' },
  3: { branches: [11, 12], title: 'Thủ Đức và Quận 1 đổi giờ mở cửa' },
  7: { is_pin: 1 },
  21: { is_pin: 1 },
};

/** The newest first. */
export const postsOf = createPart(({ members }): Post[] =>
  Array.from({ length: COUNT }, (_, at) => {
    const [title = '', message = ''] = TEXTS[at % TEXTS.length] ?? [];
    return {
      ...everybody,
      id: 900 - at,
      cat_id: 1 + (at % TEXTS.length),
      title,
      message: encodeURIComponent(message),
      is_pin: 0,
      required_read: 0,
      files: [],
      created_at: serverTime()
        .subtract(2 * at, 'day')
        .format(DAY_TIME),
      user_id: authorId(members),
      confirmed: new Map(),
      ...SPECIAL[at],
    };
  }),
);

/**
 * Either may be missing. Its id is then undefined, which equals no number in a post's list.
 */
interface Units {
  readonly region_obj?: Unit;
  readonly department_obj?: Unit;
}

/** Managers and authors see every post. */
export const mayRead = (post: Post, { user_id, branch_id, client_role }: Member, units: Units) =>
  client_role === 'MANAGER' ||
  post.user_id === user_id ||
  !(post.regions.length || post.branches.length || post.departments.length || post.employees.length) ||
  post.branches.includes(branch_id) ||
  post.employees.includes(user_id) ||
  post.regions.some(id => id === units.region_obj?.id) ||
  post.departments.some(id => id === units.department_obj?.id);

/**
 * Compares ids as text, so 897 and "897" find the same post. Returns the position too, because
 * posts are readonly and a change has to put a new one in that place.
 */
export function findPost({ company }: { readonly company: Company }, id: unknown) {
  const at = postsOf(company).findIndex(post => `${post.id}` === `${id}`);
  // Without a match `at` is -1, which holds nothing in an array, so the check below catches it.
  const held = postsOf(company)[at];
  if (!held) throw new Refusal(1, 'Bài viết này không còn nữa.');
  return { at, held };
}
