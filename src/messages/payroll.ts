import { texts } from './catalogue';

export const Messages = texts({
  add_time_work: ['Add work time', 'Thêm giờ làm'],
  advance_money: ['Amount', 'Tạm ứng'],
  advance_money_detail: ['Advance money detail', 'Chi tiết tạm ứng'],
  cancel_confirm: ['Withdraw confirmation', 'Hủy xác nhận'],
  cancel_confirm_salary_success: ['The confirmation is withdrawn', 'Hủy xác nhận lương thành công'],
  confirm_salary: ['Confirm salary', 'Xác nhận lương'],
  confirm_salary_success: ['Salary confirmed successfully', 'Xác nhận lương thành công'],
  confirmed_at: ['Confirmed at', 'Đã xác nhận lúc'],
  content_confirm_salary: [
    'Do you want to confirm your salary table?',
    'Bạn có muốn xác nhận bảng lương của mình?',
  ],
  kpi_match: ['KPI match', 'Mức đạt KPI'],
  kpi_name: ['KPI name', 'Tên KPI'],
  kpi_not_saved: [
    'These could not be saved, and will be lost:\n{names}',
    'Những điểm này chưa lưu được và sẽ bị mất:\n{names}',
  ],
  mark: ['Mark', 'Chấm điểm'],
  payroll_confirmed: ['This payroll has already been closed', 'Bảng lương này đã được chốt'],
  payslip_changed: [
    'This payslip has just been changed. Please read it again before you confirm it.',
    'Phiếu lương vừa được thay đổi. Vui lòng xem lại trước khi xác nhận.',
  ],
  punish: ['Penalties', 'Phạt'],
  punish_detail: ['Penalty details', 'Chi tiết phạt'],
  result: ['Result', 'Kết quả'],
  select_reason: ['Select reason', 'Chọn lý do'],
  target: ['Target', 'Mục tiêu'],
  times: ['Times', 'Số lần'],
  unconfimred: ['Unconfirmed', 'Chưa xác nhận'],
  work_hours: ['these hours', 'giờ làm'],
});

export const Penalties = texts({
  bad_language: ['Swearing or fooling around at work', 'Văng tục, đùa giỡn trong giờ làm'],
  late: ['Being 1 minute late', 'Đi trễ 1 phút'],
  no_name_tag: ['No name tag', 'Không đeo bảng tên'],
  no_uniform: ['No uniform', 'Không mặc đồng phục'],
  phone: ['Using the phone at work', 'Sử dụng điện thoại trong giờ làm'],
  smoking: ['Smoking at the workplace', 'Hút thuốc tại nơi làm việc'],
});
