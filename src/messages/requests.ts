/*
 * Pairs English with Vietnamese wording for requests, the English first. The wording is split into
 * two catalogues, one keyed by the type of a request and one for labels and prompts, so a new
 * label can't collide with the key of a type.
 */
import { texts } from './catalogue';

/** The names of the types of requests: the id is the type's key, with "_" for "-". */
export const TypeNames = texts({
  onleave: ['Time off', 'Nghỉ phép'],
  business_trip: ['Business trip', 'Công tác/Ra ngoài'],
  employee_shift: ['Clock time correction', 'Điều chỉnh giờ công'],
  overtime: ['Overtime', 'Làm thêm giờ'],
  advance: ['Salary advance', 'Ứng lương'],
  payment: ['Payment', 'Thanh toán'],
  borrow_vehicle: ['Vehicle use', 'Sử dụng xe'],
  purchase: ['Purchase', 'Mua hàng'],
  payment_cost: ['Expenses', 'Thanh toán chi phí'],
  borrow_items: ['Borrowing', 'Mượn'],
  late_soon: ['Late arrival or early leave', 'Đi muộn về sớm'],
  meal: ['Meal', 'Suất ăn'],
  quit_work: ['Resignation', 'Nghỉ việc'],
  general_request_form: ['General request', 'Phiếu đề nghị'],
  advance_reimbursement: ['Advance and reimbursement', 'Tạm ứng - Hoàn ứng'],
  register_shift: ['Shift request', 'Đăng ký ca làm'],
  discipline: ['Discipline', 'Kỷ luật'],
  bonus: ['Bonus', 'Khen thưởng'],
  shift_change: ['Shift change', 'Đổi ca làm'],
});

/**
 * A name in braces is a placeholder and has to be spelled the same in both languages: with level
 * 2, approver_level reads "Approver level 2" and "Người duyệt cấp 2". The text of more_reviewer
 * starts with a small letter in both languages, unlike the labels around it, so it fits inside a
 * line of text but not at the head of one.
 */
export const Messages = texts({
  approver_level: ['Approver level {level}', 'Người duyệt cấp {level}'],
  by: ['By', 'Bởi'],
  choose_approver: ['Choose approver', 'Chọn người duyệt'],
  cost_type: ['Cost type', 'Loại chi phí'],
  current_shift: ['Current shift', 'Ca hiện tại'],
  empty_to_user: ['Nobody has been asked to take over yet', 'Chưa chọn nhân viên được yêu cầu thay đổi'],
  handover_employee: ['Hand over to', 'Bàn giao cho nhân viên'],
  meal_coefficient: ['Number of meals', 'Số suất ăn'],
  more_reviewer: ['several people', 'nhiều người'],
  new_clock_in_out_time: ['New clock in out time', 'Giờ vào ra mới'],
  new_shift: ['New shift', 'Ca mới'],
  old_clock_in_out_time: ['Old clock in out time', 'Giờ vào ra cũ'],
  payment_purpose: ['Purpose', 'Mục đích thanh toán'],
  place: ['Place', 'Địa điểm'],
  please_enter_approver: ['Please choose all approvers', 'Vui lòng chọn đủ người duyệt'],
  please_select_start_end_date: [
    'Please select the start and end time first',
    'Vui lòng chọn thời gian bắt đầu và kết thúc trước',
  ],
  staff_are_asked_to_change: ['Received change', 'Nhận thay đổi'],
  total_amount: ['Total amount', 'Tổng số tiền'],
  type_leave: ['Time Off type', 'Loại nghỉ phép'],
});
