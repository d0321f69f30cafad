import { texts } from './catalogue';

export const Messages = texts({
  about_app: ['About App', 'Về ứng dụng'],
  account_security_center: ['Security Center', 'Trung tâm bảo mật'],
  config_alert_shift: ['Alert Preferences', 'Tùy chọn nhắc nhở'],
  confirm_admin_login: ['Confirm admin login', 'Xác nhận đăng nhập trang quản trị'],
  kpi_manager: ['KPI', 'KPI'],
  log_out: ['Log out', 'Đăng xuất'],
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
