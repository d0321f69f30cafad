import type { Dayjs } from 'dayjs';
import type { Member } from './members';

export interface Notification {
  readonly id: number;
  readonly member_id: number;
  is_read: number;
  readonly source: string;
  readonly title: string;
  readonly created_at: string;
  readonly created_user_obj: { readonly name: string } | null;
  readonly data: { readonly activity?: string };
}

const KINDS: readonly Pick<Notification, 'source' | 'title' | 'data'>[] = [
  { source: 'shift', title: 'Lịch làm việc tuần tới đã được xếp', data: { activity: 'TAB_CALENDAR' } },
  { source: 'system', title: 'Hoxly sẽ bảo trì lúc 02:00 Chủ Nhật', data: {} },
  { source: 'shift', title: 'Ca làm việc của bạn sắp bắt đầu', data: {} },
];
/** Enough for more than one page. The newest are unread. */
const EACH = 24;
const UNREAD = 3;
const HOURS_APART = 9;

export function createNotifications(members: readonly Member[], now: Dayjs): Notification[] {
  const latest = Array.from({ length: EACH / KINDS.length }, () => KINDS)
    .flat()
    .map((kind, at) => ({
      ...kind,
      is_read: at < UNREAD ? 0 : 1,
      created_at: now.subtract(at * HOURS_APART, 'hour').toISOString(),
      created_user_obj: null,
    }));
  return members.flatMap(member =>
    latest.map((item, at) => ({ ...item, id: member.id * 100 + at, member_id: member.id })),
  );
}
