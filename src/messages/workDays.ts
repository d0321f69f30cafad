import { texts } from './catalogue';

/** The work days of an employee, each shift with its clock times, and their correction. */
export const Messages = texts({
  allow_clockin_late_after: ['Late arrival allowed', 'Cho phép đi muộn sau'],
  allow_clockout_early_before: ['Early leave allowed', 'Cho phép về sớm trước'],
  building_calendar: ['Creating the schedule takes a few seconds…', 'Khởi tạo Lịch công sẽ mất vài giây…'],
  building_calendar_advice: [
    'Please press the refresh button above if the schedule doesn’t show yet.',
    'Vui lòng bấm Nút Làm mới bên trên nếu chưa thấy lịch công khởi tạo.',
  ],
  change_time: ['New times', 'Giờ cần thay đổi'],
  clock_in_at: ['Clocked in at', 'Giờ chấm công vào'],
  clock_info: ['Clock times', 'Thông tin chấm công'],
  clock_out_at: ['Clocked out at', 'Giờ chấm công ra'],
  clock_out_not_after: ['This must be after the clock-in', 'Giờ ra ca phải sau giờ vào ca'],
  clock_type_computer: ['Computer', 'Máy tính chấm công'],
  clock_type_image: ['Picture', 'Hình ảnh'],
  clock_type_mobile: ['Mobile phone', 'Điện thoại'],
  clock_type_timekeeper: ['Time clock', 'Máy chấm công'],
  detach_ai: ['Checked by AI', 'Xử lý bằng AI'],
  end_on_next_day: ['End on next day', 'Kết thúc vào hôm sau'],
  pls_select_new_time: ['Please choose new clock in/out time', 'Vui lòng chọn giờ vào/ra ca mới'],
  refresh: ['Refresh', 'Làm mới'],
  refresh_success: ['Refreshed successfully!', 'Làm mới thành công!'],
  request_change: ['Change requests', 'Yêu cầu thay đổi'],
  shift_not_over: [
    'This shift isn’t over yet. Its times can be corrected after the clock-out.',
    'Ca này chưa kết thúc. Có thể sửa giờ sau khi đã ra ca.',
  ],
  start_on_next_day: ['Start on next day', 'Bắt đầu vào hôm sau'],
  start_on_previous_day: ['Start on previous day', 'Bắt đầu vào hôm trước'],
  time_record_clockin: ['Clock-in accepted', 'Giờ tính công vào'],
  time_record_clockout: ['Clock-out accepted', 'Giờ tính công ra'],
  timesheet_task_list: ['Tasks', 'Công việc'],
});
