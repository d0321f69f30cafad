import { texts } from './catalogue';

/** The week and its shifts, as employees and managers see them. */
export const Messages = texts({
  cannot_register_shift_last_week: [
    'You can’t register for shifts of an earlier week',
    'Không thể đăng ký ca cho tuần trước',
  ],
  can_register_until_week: [
    'You can only register up to week {week}',
    'Bạn chỉ có thể đăng ký đến tuần {week}',
  ],
  confirm_register_shift: [
    'Would you like to register {shiftName}?',
    'Bạn có muốn đăng ký {shiftName} không?',
  ],
  confirm_unregister_shift: [
    'Would you like to unregister {shiftName}?',
    'Bạn có muốn hủy đăng ký {shiftName} không?',
  ],
  day_format: ['D MMM', 'D/M'],
  day_with_year_format: ['D MMM, YYYY', 'D/M/YYYY'],
  next_week: ['Next week', 'Tuần sau'],
  no_shifts_in_week: ['No shifts in this week', 'Không có danh sách ca'],
  open_shift: ['Open shifts', 'Ca mở'],
  person: ['{n, plural, one {# person} other {# people}}', '{n} người'],
  previous_week: ['Previous week', 'Tuần trước'],
  register_failed: ['Registration failed', 'Đăng ký thất bại'],
  register_shift: ['Shift request', 'Đăng ký ca làm'],
  registered_successfully: ['Registered Successfully', 'Đăng ký thành công'],
  regular_shift: ['Regular shifts', 'Ca thường'],
  select_shift_success: ['You have selected the shift', 'Bạn đã chọn ca thành công'],
  shift_has_been_confirmed: [
    'This shift has been confirmed. You cannot continue to register',
    'Ca này đã được xác nhận, bạn không thể tiếp tục đăng ký',
  ],
  unregister_shift: ['Unregister shift', 'Hủy đăng ký ca'],
  unselect_shift_success: ['You have unselected the shift', 'Bạn đã bỏ chọn ca thành công'],
});

/** Shifts that are offered to many employees, and taken by the first who register. */
export const OpenShifts = texts({
  do_you_want_to_delete_open_shift: [
    '{employees, plural, one {# employee has} other {# employees have}} registered for this shift, and all registrations will be deleted as well. Are you sure you want to delete {name}?',
    'Ca này đã có {employees} đăng ký, thao tác này sẽ xóa hết dữ liệu đã đăng ký của ca này. Bạn có chắc chắn muốn xóa {name} không?',
  ],
  no_employee_registed: ['Nobody has registered yet', 'Chưa có nhân viên nào đăng ký'],
  number_of_employees: ['Number of employees', 'Số lượng nhân viên'],
  open_shift_registration: ['Open shift registration', 'Đăng ký ca mở'],
  open_shift_ended: ['This shift has ended. Register anyway?', 'Ca này đã kết thúc. Vẫn đăng ký?'],
  open_shift_yours: ['You are registered for this shift', 'Bạn đã đăng ký ca này'],
  open_shift_taken: ['This shift can no longer be taken', 'Ca này không còn nhận đăng ký'],
  publish: ['Publish', 'Công bố'],
  publish_shift: ['Publish shifts', 'Công bố ca'],
  shift_type: ['Shift type', 'Loại ca'],
  total_hours_of_shift: ['Total hours', 'Tổng giờ làm'],
  warning_publish_empty_shift: [
    'Choose at least one shift to publish',
    'Bạn cần chọn ít nhất 1 ca để công bố',
  ],
});
