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
  readonly data: { readonly activity?: string; readonly data?: object };
}

const KINDS: readonly Pick<Notification, 'source' | 'title' | 'data'>[] = [
  { source: 'shift', title: 'Lịch làm việc tuần tới đã được xếp', data: { activity: 'TAB_CALENDAR' } },
  { source: 'system', title: 'Hoxly sẽ bảo trì lúc 02:00 Chủ Nhật', data: {} },
  { source: 'shift', title: 'Ca làm việc của bạn sắp bắt đầu', data: {} },
];
/** Only notifications lead to these screens. */
const REPORTS: typeof KINDS = [
  { source: 'report', title: 'Tổng quan làm việc hôm nay', data: { activity: 'TAB_DASHBOARD' } },
  { source: 'report', title: 'Đã có báo cáo làm việc của tháng', data: { activity: 'WORKING_REPORT' } },
  {
    source: 'report',
    title: 'Biểu đồ đã ghim: Cơ cấu nhân sự',
    data: {
      activity: 'MY_REPORT_VIEW',
      data: { source: 'employee', customized_dashboard_id: 801, in_dashboard: 1 },
    },
  },
];
/** Enough for more than one page. The newest are unread. */
const EACH = 24;
const UNREAD = 3;
const HOURS_APART = 9;

export function createNotifications(members: readonly Member[], now: Dayjs): Notification[] {
  const all = Array.from({ length: EACH / KINDS.length }, () => KINDS)
    .flat()
    .concat(REPORTS)
    .map((kind, at) => ({
      ...kind,
      is_read: at < UNREAD ? 0 : 1,
      created_at: now.subtract(at * HOURS_APART, 'hour').toISOString(),
      created_user_obj: null,
    }));
  return members.flatMap(({ id, client_role }) =>
    all
      .slice(0, client_role === 'MANAGER' ? undefined : EACH)
      .map((item, at) => ({ ...item, id: id * 100 + at, member_id: id })),
  );
}
