/*
 * Makes up the comments and activities on one request and keeps them in a map that is part of the
 * company. Five written entries come before twenty generated ones, and both then get ids and times
 * in one pass. A company that is founded later starts with an empty map.
 */
import type { Comment } from '../../../src/subjects/comments/comment';
import type { Like } from '../contract';
import type { Company } from '.';
import { personOf } from './members';
import { createPart } from './part';
import { DAY_TIME, serverTime } from './serverTime';

/**
 * Has a `name`, as a person has, so it can stand in `mention_users`, where {1} and {2} refer to it
 * by position.
 */
const description = (text: string) => ({ name: `<p><strong>${text}</strong></p><ul><li>Ca chiều</li></ul>` });

/** What people and the service have written on one request. The older entries fill a second page. */
function createDiscussion({ members }: Company) {
  const [employee, manager, colleague] = [5001, 5002, 5003].map(id => personOf(members, id));
  const recent = [
    { type: 'comment', content: 'Em gửi ảnh máy báo lỗi lúc 22:05 ạ.', user_obj: employee },
    {
      type: 'comment',
      content: 'Em xác nhận ca này đến 22:08.<br/>{0} duyệt giúp em nhé.',
      mention_users: [manager],
      user_obj: colleague,
    },
    { type: 'comment', content: 'Đơn sắp quá hạn duyệt.', is_system: 1 },
    {
      type: 'activity',
      attribute: 'description',
      content: '{0} đã sửa mô tả từ {1} thành {2}',
      mention_users: [employee, description('Quên chấm ra'), description('Máy chấm công mất mạng')],
    },
    { type: 'activity', attribute: 'status', content: '{0} đã tạo yêu cầu', mention_users: [employee] },
  ];
  const older = Array.from({ length: 20 }, (_, index) => ({
    type: 'activity',
    content: `{0} đã mở yêu cầu lần ${20 - index}`,
    mention_users: [manager],
  }));
  // Read once, so the gaps are exactly 7 hours: the last entry, at 24, has id 876 and is 168 hours
  // old.
  const now = serverTime();
  return [...recent, ...older].map((entry, index) => ({
    id: 900 - index,
    created_at: now.subtract(index * 7, 'hour').format(DAY_TIME),
    ...entry,
  }));
}

/** Newest first, by kind and id of the record. */
export const discussionsOf = createPart(
  company => new Map<string, Like<Comment>[]>([['request/7980', createDiscussion(company)]]),
);
