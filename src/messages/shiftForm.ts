import { texts } from './catalogue';

/** The shifts of a company, and their breaks. */
export const Messages = texts({
  add_break_time: ['Breaks', 'Thêm giờ nghỉ'],
  add_new: ['Add new', 'Thêm mới'],
  add_shift: ['Add shift', 'Thêm ca'],
  add_shift_success: ['Shift added', 'Thêm ca thành công'],
  breaks_time_type: ['Type of break', 'Loại giờ nghỉ'],
  choose_one_or_more_branch: ['Select one or many branches', 'Chọn một hoặc nhiều chi nhánh'],
  hour: ['Hour', 'Giờ'],
  meal_break: ['Meal break (unpaid)', 'Giờ ăn (Không trả lương)'],
  minute: ['Minute', 'Phút'],
  offset: ['offset', 'chênh lệch'],
  rest_break: ['Break (paid)', 'Giờ nghỉ (Có trả lương)'],
  shifts_help: [
    'The shifts of your organization, such as “Office hours (8:00 - 17:00)”',
    'Các ca làm trong tổ chức của bạn (Ví dụ: Ca hành chính (8:00 - 17:00)...)',
  ],
  update_shift_success: ['Shift updated', 'Cập nhật ca thành công'],
});
