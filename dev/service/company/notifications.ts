/*
 * Fills the notification list of a new company and adds to it when somebody does something.
 * `createNotifications` goes through the fixed lists and `payItems` for each member, drops what
 * only managers get, and turns the remaining kinds into notifications. `notify` later puts new
 * ones at the front of that same array, so whoever holds the array sees them.
 */
import type { Dayjs } from 'dayjs';
import type { Company } from '.';
import type { Member } from './members';

export interface Notification {
  /**
   * Unique over all members, not only within one. The first ones are built from the membership id,
   * later ones count on from the highest.
   */
  readonly id: number;
  /**
   * The id of a membership, not of a user. It is 0 if `notify` finds no member with the given user
   * id.
   */
  readonly member_id: number;
  /**
   * Not readonly, unlike the other fields, so it can be changed in place.
   */
  is_read: number;
  readonly source: string;
  readonly title: string;
  /**
   * ISO 8601 in UTC, whichever of the two functions has made it.
   */
  readonly created_at: string;
  /**
   * Null if nobody has caused it. `notify` gives only the name, while the entries from the start
   * also have the user id.
   */
  readonly created_user_obj: { readonly id?: number; readonly name: string } | null;
  /**
   * The inner `data` belongs to the activity, and its shape differs from one activity to the next.
   * Some entries have neither, such as the one about the camera.
   */
  readonly data: { readonly activity?: string; readonly data?: Readonly<Record<string, unknown>> };
}

interface Kind extends News {
  /** Somebody has caused it, whose name stands before the title. */
  readonly hasCreator?: boolean;
  /**
   * Only the role MANAGER counts. Leaders of regions and branches don't get these entries either.
   */
  readonly isForManagers?: boolean;
}

/**
 * What the caller of `notify` writes. Receiver, id, time and author are added there, after the
 * spread, so news can't replace them.
 */
type News = Pick<Notification, 'source' | 'title' | 'data'>;

/** Tells people what somebody has done. */
export function notify(
  { notifications, members }: Company,
  author: Member,
  user_ids: readonly number[],
  news: News,
) {
  // Starts at 0 for an empty list, so the first id is 1. With a highest id of 100146, two
  // receivers get 100147 and 100148, and the second ends up in front, which keeps the higher id
  // first.
  let latest = notifications.reduce((highest, { id }) => Math.max(highest, id), 0);
  for (const user_id of user_ids)
    notifications.unshift({
      ...news,
      id: ++latest,
      member_id: members.find(member => member.user_id === user_id)?.id ?? 0,
      is_read: 0,
      created_at: new Date().toISOString(),
      created_user_obj: { name: author.name },
    });
}

/** What somebody has done with a request. The route fills in which one. */
const decided = (type: string, status: number, title: string): Kind => ({
  source: 'request',
  title,
  hasCreator: true,
  data: { activity: 'REQUEST_DETAIL', data: { type, status } },
});

/** The newest first. What leads to an area's own screens stands in a list of its own below. */
const KINDS: readonly Kind[] = [
  { source: 'shift', title: 'Lịch làm việc tuần tới đã được xếp', data: { activity: 'TAB_CALENDAR' } },
  {
    source: 'image',
    title: 'đã đăng tin “Đồng phục mới từ thứ Hai” và cần bạn xác nhận',
    hasCreator: true,
    data: { activity: 'INFORMATION_DETAIL', data: { id: 900 } },
  },
  decided('overtime', 1, 'đã duyệt yêu cầu làm thêm giờ của bạn vào thứ Bảy, 18:00 – 22:00'),
  decided('advance', -1, 'đã từ chối yêu cầu tạm ứng 2.500.000 ₫ của bạn'),
  { ...decided('register-shift', 0, 'xin đăng ký ca sáng Chủ Nhật'), isForManagers: true },
  {
    source: 'task',
    title: 'đã giao cho bạn việc “Nhận và kiểm hàng khô cho ngày khai trương, báo ngay nếu thiếu”',
    hasCreator: true,
    data: { activity: 'TASK_DETAIL', data: { id: 6013, bundle_id: 701 } },
  },
  {
    source: 'task',
    title: 'đã giao cho bạn một mục trong danh sách kiểm tra',
    hasCreator: true,
    data: { activity: 'SUBTASK_DETAIL', data: { data: { id: 781 }, task: { id: 6013 } } },
  },
  {
    source: 'task',
    title: 'nhờ bạn kiểm tra lại việc “Duyệt bảng hiệu mặt tiền”',
    hasCreator: true,
    data: { activity: 'EDIT_TASK', data: { data: { id: 6015 } } },
  },
  {
    source: 'task',
    title: 'đã thêm người vào dự án “Khai trương chi nhánh Đà Nẵng”',
    hasCreator: true,
    data: { activity: 'TASK_EMPLOYEE_LIST', data: { bundle_id: 701 } },
  },
  {
    source: 'onleave',
    title: 'nghỉ phép ngày 2 và 3 tháng 1',
    hasCreator: true,
    data: { activity: 'LEAVE_APPLICATION_DETAIL', data: { type: 'onleave' } },
  },
  { source: 'onleave', title: 'Bạn còn 7,5 ngày phép năm', data: { activity: 'LEAVE_HISTORY' } },
  { source: 'camera_ai', title: 'Camera không nhận ra khuôn mặt của bạn', data: {} },
  { source: 'upgrade', title: 'Đã có phiên bản mới', data: { activity: 'ABOUT_HOXLY_SCREEN' } },
  { source: 'system', title: 'Hoxly sẽ bảo trì lúc 02:00 Chủ Nhật', data: {} },
  {
    source: 'system',
    title: 'Nội quy ca làm việc đã đổi',
    data: { activity: 'RULE_DETAIL', data: { id: 845 } },
  },
  { source: 'system', title: 'Một nội quy đã bị xóa', data: { activity: 'RULE_DETAIL' } },
  { source: 'system', title: 'Toàn bộ nội quy', data: { activity: 'LIST_RULES' } },
  { source: 'system', title: 'Toàn bộ tin tức', data: { activity: 'LIST_INFORMATIONS' } },
  { source: 'system', title: 'Câu hỏi thường gặp', data: { activity: 'FAQ' } },
  { source: 'system', title: 'Hướng dẫn sử dụng', data: { activity: 'USER_GUIDE_SCREEN' } },
  { source: 'system', title: 'Cài đặt thông báo', data: { activity: 'SETTING_NOTIFICATION' } },
  {
    source: 'system',
    title: 'Khuyến mãi từ đối tác',
    data: { activity: 'WEBVIEW_SCREEN', data: { url: 'https://partner.example/offers' } },
  },
  {
    source: 'system',
    title: 'Thông báo mới trong phòng Quản lý',
    data: {
      activity: 'ANNOUNCEMENT_LIST',
      data: { room: { rid: 'r1', name: 'Quản lý', room_role: { role: 'shop' } } },
    },
  },
];

/**
 * None of these has a flag, so every member gets them all, without a creator.
 */
const HELP: readonly Kind[] = [
  { source: 'system', title: 'Cài đặt', data: { activity: 'NOTIFICATION_SETTING' } },
  { source: 'system', title: 'Hỗ trợ', data: { activity: 'CONTEXT_HELP_MODAL' } },
  { source: 'system', title: 'Hỗ trợ 24/7', data: { activity: 'SUPPORT_24_7' } },
  { source: 'system', title: 'Trung tâm trợ giúp', data: { activity: 'HELP_CENTER' } },
  { source: 'system', title: 'Giới thiệu ứng dụng', data: { activity: 'DEMO_HELP_MODAL' } },
  { source: 'system', title: 'Điều khoản sử dụng', data: { activity: 'TERM_OF_USE' } },
  { source: 'system', title: 'Ưu đãi từ đối tác', data: { activity: 'PARTNERS' } },
  { source: 'system', title: 'Khảo sát', data: { activity: 'MODAL_SURVEY', data: { survey_code: 'KS7' } } },
  {
    source: 'system',
    title: 'Báo lỗi chấm công',
    data: { activity: 'REPORT_PROBLEMS', data: { reportType: 'shift-in-out' } },
  },
  {
    source: 'system',
    title: 'Tin từ Hoxly',
    data: {
      activity: 'BROWSER',
      data: { title: 'Tin từ Hoxly', source: { url: 'https://hoxly.example/news' } },
    },
  },
  {
    source: 'system',
    title: 'Điểm hẹn của cả nhóm',
    data: {
      activity: 'MAPVIEW',
      data: { place: { latitude: 10.7725, longitude: 106.698, name: 'Chợ Bến Thành' } },
    },
  },
  { source: 'system', title: 'Thông tin kỹ thuật', data: { activity: 'DEVEPLOPER' } },
];

/**
 * The flag is added to the whole list at its end, so a new entry here is for managers without
 * saying so.
 */
const REPORTS: readonly Kind[] = [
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
].map(kind => ({ ...kind, isForManagers: true }));

/**
 * Follows the reports and is for managers too. The ids of the holidays are their positions in the
 * list, from 0 to 3.
 */
const forFounders: readonly Kind[] = [
  { source: 'system', title: 'Những bước đầu tiên', data: { activity: 'MODAL_ONBOARDING_STEP' } },
  { source: 'system', title: 'Mở thêm một doanh nghiệp', data: { activity: 'SIGNUP' } },
  {
    source: 'system',
    title: 'Các ngày nghỉ lễ trong năm',
    data: {
      activity: 'GENERAL_SELECT_ITEMS',
      data: {
        title: 'Ngày nghỉ lễ',
        items: ['Tết Dương lịch', 'Tết Nguyên đán', 'Giỗ Tổ', 'Quốc khánh'].map((name, id) => ({ id, name })),
      },
    },
  },
].map(kind => ({ ...kind, isForManagers: true }));

/**
 * A function rather than a constant, because its entries need the members and the current month.
 */
const payItems = (members: readonly Member[], now: Dayjs): readonly Kind[] => {
  // `month()` counts from 0, so December is 11. The employee is the first member of the list,
  // whoever receives the notification.
  const month = {
    employeeInfo: { id: members[0]?.user_id },
    currMonth: now.month(),
    currYear: now.year(),
  };
  // Allowances and deductions share one activity and differ only in id and name. The month's
  // fields stand beside the inner `data`, not within it.
  const toAllowances = (id: number, allowance_name: string) => ({
    activity: 'ALLOWANCE',
    data: { ...month, data: { id, allowance_name } },
  });
  // These come last of all lists, so they are the oldest entries a manager has.
  return [
    { source: 'salary', title: 'Phụ cấp trong tháng', data: toAllowances(701, 'Phụ cấp') },
    { source: 'salary', title: 'Khấu trừ trong tháng', data: toAllowances(702, 'Khấu trừ') },
    { source: 'salary', title: 'Giờ làm thêm trong tháng', data: { activity: 'ADD_TIME_WORK', data: month } },
    { source: 'salary', title: 'Mức phạt', data: { activity: 'PUNISH' } },
    { source: 'salary', title: 'Tạm ứng', data: { activity: 'ADVANCE_MONEY' } },
    {
      source: 'salary',
      title: 'Điều khoản của đối tác đã đổi',
      data: {
        activity: 'TERMS_OF_SERVICE_SCREEN',
        data: { partnerInfo: { term_and_conditions: 'Khoản ứng được trừ vào kỳ lương gần nhất.' } },
      },
    },
  ].map(kind => ({ ...kind, isForManagers: true }));
};

/** The newest are unread. */
const UNREAD = 3;
/**
 * The entry at 10 is 90 hours old. A manager has 47 entries, so the last is 46 * 9 = 414 hours
 * old, a little over 17 days.
 */
const HOURS_APART = 9;

/**
 * The result is grouped by member and runs from new to old only within each group. Filtering comes
 * before numbering, so ids and times have no gaps for those who get fewer entries. Member 1001 has
 * ids from 100100 on, and member 1002 from 100200 on, so more than 100 entries for one member
 * would run into the ids of the next.
 */
export const createNotifications = (members: readonly Member[], now: Dayjs): Notification[] =>
  members.flatMap((member, index) => {
    // The next member in the list acts as the creator, and the first one does so for the last. In
    // a company of one, members are their own creators.
    const { user_id, name } = members[(index + 1) % members.length] ?? member;
    return [...KINDS, ...HELP, ...REPORTS, ...forFounders, ...payItems(members, now)]
      .filter(({ isForManagers }) => !isForManagers || member.client_role === 'MANAGER')
      .map(({ hasCreator, isForManagers, title, ...kind }, at) => ({
        ...kind,
        id: member.id * 100 + at,
        member_id: member.id,
        is_read: at < UNREAD ? 0 : 1,
        title: hasCreator ? `${name} ${title}` : title,
        created_at: now.subtract(at * HOURS_APART, 'hour').toISOString(),
        created_user_obj: hasCreator ? { id: user_id, name } : null,
      }));
  });
