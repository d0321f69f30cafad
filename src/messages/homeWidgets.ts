import { texts } from './catalogue';

export const Messages = texts({
  clocked_in: ['Clocked in', 'Đã vào'],
  folder: ['Tools', 'Tiện ích'],
  forgot_timekeeping: ['Missing', 'Chưa vào'],
  on_time: ['On time', 'Đúng giờ'],
  onboarding_task_done: ['{x} tasks done', 'Đã xong {x} việc'],
  register_a_shift: ['Register shift', 'Đăng ký ca'],
  report_timekeeping: ['Time tracking', 'Chấm công'],
  salary_advance: ['Salary advance', 'Ứng lương'],
  setting_notification_request: ['Requests', 'Yêu cầu'],
  status_tardiness: ['Tardiness', 'Đi muộn'],
  tab_notification_more: ['More', 'Xem thêm'],
  who_is_working: ['Who is working?', 'Ai đang làm việc?'],
  work_calendar: ['Schedule', 'Lịch công'],
  working_schedule: ['Roster', 'Lịch làm việc'],
});
