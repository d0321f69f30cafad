import { texts } from './catalogue';

export const Messages = texts({
  cancel_confirm: ['Withdraw confirmation', 'Hủy xác nhận'],
  cancel_confirm_salary_success: ['The confirmation is withdrawn', 'Hủy xác nhận lương thành công'],
  confirm_salary: ['Confirm salary', 'Xác nhận lương'],
  confirm_salary_success: ['Salary confirmed successfully', 'Xác nhận lương thành công'],
  confirmed_at: ['Confirmed at', 'Đã xác nhận lúc'],
  content_confirm_salary: [
    'Do you want to confirm your salary table?',
    'Bạn có muốn xác nhận bảng lương của mình?',
  ],
  payroll_confirmed: ['This payroll has already been closed', 'Bảng lương này đã được chốt'],
});
