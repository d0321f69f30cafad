import { texts } from './catalogue';

/** What the service counts for an employee in a period, and the leave that is left. */
export const Messages = texts({
  create_time_off_hint: [
    '(To request time off, go to: Manage Requests | + | Time off)',
    '(Để tạo Đơn nghỉ phép bạn vào: Quản lý yêu cầu | Chọn + | Nghỉ phép)',
  ],
  explanation: ['Explanation', 'Giải thích'],
  leave_day_left: ['Time Off Days', 'Ngày phép còn lại'],
  remain: ['Remaining', 'Còn lại'],
  report: ['Report', 'Báo cáo'],
  used_time_off: ['Used', 'Đã nghỉ'],
});

/** The explanation of the counters, in the order in which they are explained. */
export const Explanations = texts({
  content_employee_report: [
    'Which figures count depends on how you are paid: by month, week or day it is the days, by the hour it is the hours.',
    'Tùy cách thức tính lương mà bạn có thể căn cứ vào số liệu của báo cáo để tính toán. Nếu bạn tính lương theo tháng, tuần, ngày bạn có thể xem ngày công. Nếu bạn tính lương theo giờ, bạn có thể xem mục giờ công.',
  ],
  NGAYCONG_THUCTE: ['Work days', 'Ngày công'],
  content_employee_report_nctt: [
    'The days that you have really worked in the month.',
    'Là số công thực tế bạn làm trong tháng.',
  ],
  work_calendar: ['Schedule', 'Lịch công'],
  content_employee_report_lc: [
    'All days of the month on which you have a shift.',
    'Là tổng số công có Lịch công trong tháng của bạn.',
  ],
  CONG_CHUAN: ['Standard working days', 'Công chuẩn'],
  content_employee_report_cc: [
    'The days of a month by which pay is calculated, for example 26 or 27.',
    'Là số công của tháng sử dụng để tính lương, ví dụ 1 tháng tính 26, 27… ngày công chuẩn.',
  ],
  GIOCONG_THUCTE: ['Work hours', 'Giờ công'],
  content_employee_report_gctt: [
    'The hours that you have really worked in the month.',
    'Là số giờ thực tế bạn làm trong tháng.',
  ],
  GIOCONG_TIEUCHUAN: ['Scheduled hours', 'Giờ công tiêu chuẩn'],
  content_employee_report_gctc: [
    'All hours of the month for which you are scheduled.',
    'Là tổng số giờ có Lịch làm việc trong tháng của bạn.',
  ],
});
