/*
 * Holds the English and Vietnamese wording for planning shifts, with the names of the views in a
 * catalogue of their own. Placeholders such as {name} and {week} stand in both languages, so one
 * set of values fills either text: week 32 becomes "W32" or "T32".
 */
import { texts } from './catalogue';

/** Who works when, as managers plan it. */
export const Messages = texts({
  ask_to_reject_shift_content: [
    'Do you want to take {name} off the shift?',
    'Bạn chắc chắn muốn xóa {name} khỏi ca?',
  ],
  choose_shifts: ['Choose the shifts to show', 'Chọn ca hiển thị'],
  clock_in_changed: [
    'Their clock-in has changed in the meantime. Please check it again.',
    'Giờ vào ca của người này vừa thay đổi. Vui lòng kiểm tra lại.',
  ],
  current_week: ['Week', 'Tuần'],
  empty_working_day: ['Empty Working Days', 'Chưa có Ca làm được tạo'],
  select_schedule_type: ['Type of schedule', 'Chọn loại'],
  shifts_not_found: ['No longer found: {names}. Send anyway?', 'Không còn tìm thấy: {names}. Vẫn gửi?'],
  week_number_format: ['W{week}', 'T{week}'],
  you_have_required_select_one_shift: ['Please choose at least one shift', 'Vui lòng chọn ít nhất 1 ca'],
});

/**
 * The ids share the prefix schedule_by_, and the rest names what the view arranges by.
 */
export const ViewTypes = texts({
  schedule_by_department: ['By department', 'Sắp xếp theo phòng ban'],
  schedule_by_staff: ['By employee', 'Sắp xếp theo nhân viên'],
  schedule_by_overlap: ['Overlaps', 'Trùng lặp'],
});
