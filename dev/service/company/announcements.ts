/*
 * Makes up the announcements of a company and keeps them as a part of it. The three messages
 * repeat for five rounds, which gives 15 entries with falling ids, two days apart, and only the
 * newest is pinned.
 */
import { authorId } from './members';
import { createPart } from './part';
import { DAY_TIME, serverTime } from './serverTime';

export const categories = [
  { id: 1, name: 'Nội bộ' },
  { id: 2, name: 'Khuyến mãi' },
  { id: 3, name: 'Nhắc nhở' },
];

export interface Announcement {
  readonly id: number;
  /**
   * Follows the message: the entry at 4 has the second text and 1 + 4 % 3 = 2, an id in
   * `categories`.
   */
  readonly cat_id: number;
  readonly message: string;
  readonly is_pin: number;
  readonly created_at: string;
  readonly user_id: number;
}

const MESSAGES = [
  'Họp toàn chi nhánh lúc 8 giờ sáng thứ Hai.',
  'Mua một tặng một cho mọi loại trà trong tuần này.',
  'Nhớ kiểm tra tủ lạnh trước khi đóng cửa.',
];
/** More than one page. */
const WEEKS = 5;

/** The newest first. */
export const announcementsOf = createPart(({ members }): Announcement[] =>
  Array.from({ length: WEEKS }, () => MESSAGES)
    .flat()
    .map((message, at) => ({
      id: 900 - at,
      cat_id: 1 + (at % MESSAGES.length),
      message,
      is_pin: at === 0 ? 1 : 0,
      created_at: serverTime()
        .subtract(2 * at, 'day')
        .format(DAY_TIME),
      user_id: authorId(members),
    })),
);
