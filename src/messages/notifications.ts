import { texts } from './catalogue';

/** The notification centre. */
export const Messages = texts({
  cannot_open: ["This notification can't be opened", 'Không mở được thông báo này'],
  list_notification_empty: ['No notifications', 'Chưa có thông báo nào'],
  mark_all_as_read: ['Mark all as read', 'Đánh dấu tất cả là đã đọc'],
  new_notification: ['New notification', 'Thông báo mới'],
  notification_confirm_remove: ['this notification', 'thông báo này'],
  notification_type: ['Notification Type', 'Loại thông báo'],
  read: ['Read', 'Đã đọc'],
  setting_notification: ['Notification Setting', 'Cài đặt thông báo'],
  setting_notification_activity: ['Your other activities', 'Hoạt động khác của bạn'],
  setting_notification_comment: ['Comments, Tags', 'Bình luận, nhắc tên'],
  setting_notification_request: ['Requests', 'Yêu cầu'],
  setting_notification_title: ['Receive about', 'Nhận thông báo về'],
  system: ['System', 'Hệ thống'],
  tabbar_notifications: ['Notifications', 'Thông báo'],
  unread: ['Unread', 'Chưa đọc'],
});
