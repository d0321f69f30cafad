import { texts } from './catalogue';

/** The settings for reminders of shifts, and for what the cameras notice. */
export const Messages = texts({
  add_time_frame: ['Add time frame', 'Thêm khung giờ'],
  camera_ai_notification: ['AI Camera Notification', 'Thông báo từ camera AI'],
  camera_ai_notification_desc: [
    'Receive notification from AI camera in time frames',
    'Nhận thông báo từ camera AI trong các khung giờ',
  ],
  clock_in_notification: ['Clock In Notification', 'Nhắc vào ca'],
  clock_in_notification_desc: [
    'Receive notification when the scheduled shift starts',
    'Nhận thông báo khi ca làm đã xếp bắt đầu',
  ],
  clock_out_notification: ['Clock Out Notification', 'Nhắc ra ca'],
  clock_out_notification_desc: [
    'Receive notification when the scheduled shift ends',
    'Nhận thông báo khi ca làm đã xếp kết thúc',
  ],
  delete_work_note: ['Delete note', 'Xóa ghi chú'],
  overtime_notification: ['Forgotten clock-out', 'Nhắc quên ra ca'],
  overtime_notification_desc: [
    'Receive notification when you do not clock out within 10 minutes after the scheduled shift end',
    'Nhận thông báo khi bạn chưa ra ca trong vòng 10 phút sau giờ kết thúc ca',
  ],
  remove_time_frame: ['Do you want to remove this time frame?', 'Bạn có muốn xóa khung giờ này không?'],
  tardiness_notification: ['Tardiness Notification', 'Nhắc đi muộn'],
  tardiness_notification_desc: [
    'Receive notification when you do not clock in within 10 minutes before the scheduled shift start',
    'Nhận thông báo khi bạn chưa vào ca trong vòng 10 phút trước giờ bắt đầu ca',
  ],
});
