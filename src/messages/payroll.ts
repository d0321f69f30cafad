import { texts } from './catalogue';

export const Messages = texts({
  add_time_work: ['Add time work', 'Thêm giờ làm'],
  cancel_confirm: ['Withdraw confirmation', 'Hủy xác nhận'],
  cancel_confirm_salary_success: ['The confirmation is withdrawn', 'Hủy xác nhận lương thành công'],
  choose_overtime_type: ['Chọn loại', 'Chọn loại'],
  confirm_delete_allowance: ['Are you sure to delete {name}?', 'Bạn có chắc chắn muốn xóa {name}?'],
  confirm_salary: ['Confirm salary', 'Xác nhận lương'],
  confirm_salary_success: ['Salary confirmed successfully', 'Xác nhận lương thành công'],
  confirmed_at: ['Confirmed at', 'Đã xác nhận lúc'],
  content_confirm_salary: [
    'Do you want to confirm your salary table?',
    'Bạn có muốn xác nhận bảng lương của mình?',
  ],
  end_time_must_later: ['End time must be later than start time', 'Giờ kết thúc phải sau giờ bắt đầu'],
  month: ['Month', 'Tháng'],
  payroll_confirmed: ['This payroll has already been closed', 'Bảng lương này đã được chốt'],
  ratio: ['Ratio', 'Hệ số'],
  select_reason: ['Select reason', 'Chọn lý do'],
  times: ['Times', 'Số lần'],
  work_hours: ['giờ làm', 'giờ làm'],
});
