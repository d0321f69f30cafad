import { texts } from './catalogue';

/** The kinds of leave by length, whose ids come from the service. */
export const DayOffKinds = texts({
  in_day: ['One day', 'Trong ngày'],
  many_day: ['Many days', 'Nhiều ngày'],
  day_12: ['Half day', '1/2 ngày'],
  day_14: ['Quarter day', '1/4 ngày'],
  day_34: ['3/4 day', '3/4 ngày'],
  day_18: ['1/8 day', '1/8 ngày'],
  day_116: ['1/16 day', '1/16 ngày'],
});

export const Messages = texts({
  approver_comment: ['Comment of the approver', 'Ý kiến người duyệt'],
  choose_handover_person: ['Choose who takes over', 'Chọn người nhận bàn giao'],
  choose_type_leave: ['Choose the type of leave', 'Chọn loại nghỉ phép'],
  confirm_delete_onleave: [
    'Are you sure you want to delete this leave?',
    'Bạn có chắc muốn xóa đơn nghỉ phép này?',
  ],
  created_on: ['Created on', 'Ngày tạo'],
  do_you_want_continue_create_dayoff: [
    'Do you want to continue to create the day off request?',
    'Bạn có muốn tiếp tục tạo yêu cầu nghỉ phép không?',
  ],
  keep_sending: ['Send anyway', 'Tiếp tục gửi'],
  leave_application_before: [
    '{n, plural, one {# leave request} other {# leave requests}} before {month}',
    '{n} đơn nghỉ phép trước {month}',
  ],
  leave_application_month: ['MMMM', '[tháng] M'],
  leave_history: ['Leave history', 'Lịch sử nghỉ phép'],
  length_of_leave: [
    '{days, plural, one {# day} other {# days}}, {hours, plural, one {# hour} other {# hours}}',
    '{days} ngày, {hours} giờ',
  ],
  no_leave: ['You have not asked for leave yet', 'Bạn chưa có đơn nghỉ phép nào'],
  note_select_shift_create_request: [
    'Note: you can choose only one shift for a part of a day.',
    'Lưu ý: Bạn chỉ chọn được 01 CA với nghỉ phép 1/4, 1/2, 3/4, 1/8 và 1/16 ngày.',
  ],
  period: ['Period', 'Thời gian'],
  request_time_off_note: [
    '{number, plural, one {There is still # paid day} other {There are still # paid days}} left.\nDo you want to ask for unpaid leave all the same?',
    'Hiện tại phép có lương bạn vẫn còn {number} ngày.\nBạn vẫn muốn tiếp tục tạo nghỉ phép không lương?',
  ],
  warning_double_onleave_request_in_day: [
    'There was a day off request created on {day}',
    'Đã có yêu cầu nghỉ phép được tạo vào ngày {day}',
  ],
  x_day_remain: ['{day, plural, one {# day remains} other {# days remain}}', 'Còn {day} ngày'],
});
