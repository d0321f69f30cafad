import { texts } from './catalogue';

export const Messages = texts({
  about_app: ['About App', 'Về ứng dụng'],
  account_security_center: ['Security Center', 'Trung tâm bảo mật'],
  appointments: ['Appointments', 'Lịch giao việc'],
  config_alert_shift: ['Alert Preferences', 'Tùy chọn nhắc nhở'],
  confirm_admin_login: ['Confirm admin login', 'Xác nhận đăng nhập trình quản lý'],
  kpi_manager: ['KPI', 'KPI'],
  log_out: ['Log out', 'Đăng xuất'],
  logout_clocks_wait: [
    'This device still holds clock-ins or clock-outs that have not been sent. They are only sent after you sign in here again.',
    'Thiết bị này còn dữ liệu chấm công chưa gửi. Dữ liệu chỉ được gửi đi sau khi bạn đăng nhập lại trên thiết bị này.',
  ],
  logout_other_tabs: [
    'Your other tabs are logged out too, and what you have begun to write there is lost.',
    'Các tab khác cũng sẽ bị đăng xuất, và những gì bạn đang viết dở ở đó sẽ bị mất.',
  ],
  logout_confirm_msg: [
    'Are you sure you want to log out?',
    'Bạn chắc chắn muốn đăng xuất tài khoản của bạn?',
  ],
  manage_leave: ['Manage Time Off', 'Quản lý nghỉ phép'],
  refresh_app: ['Refresh', 'Làm mới'],
  result_list: ['Result list', 'Danh sách kết quả'],
  salary_table: ['Payslip', 'Phiếu lương'],
  scoring_list: ['Scoring list', 'Danh sách chấm điểm'],
  tab_report: ['Report', 'Báo cáo'],
  time_off: ['Time off', 'Nghỉ phép'],
  time_off_days: ['Time off days', 'Số ngày nghỉ phép'],
});
