import { texts } from './catalogue';

/** Clocking in and out for others. */
export const Messages = texts({
  checkin_for_day: ['Clock in {name} now, for {day}?', 'Vào ca cho {name} bây giờ, tính cho ngày {day}?'],
  checkin_this_employee: ['Clock in this employee?', 'Vào ca cho nhân viên này?'],
  checkout_for_day: ['Clock out {name} now, for {day}?', 'Ra ca cho {name} bây giờ, tính cho ngày {day}?'],
  checkout_this_employee: ['Clock out this employee?', 'Ra ca cho nhân viên này?'],
  day_ahead: ['{day} hasn’t come yet.', 'Chưa đến ngày {day}.'],
  day_has_ended: [
    '{day} is over. Clock these people one by one.',
    'Ngày {day} đã qua. Vui lòng chấm công từng người.',
  ],
  edit_clock_times: ['Change the times: {name}', 'Sửa giờ: {name}'],
  everybody: ['everybody in the list', 'mọi người trong danh sách'],
  quick_clock_successful: ['Quick Clock in/out successful', 'Chấm công nhanh thành công'],
  uncheckin_this_employee: ['Remove the clock-in {time} of {name}?', 'Xóa giờ vào ca {time} của {name}?'],
  uncheckout_this_employee: ['Remove the clock-out {time} of {name}?', 'Xóa giờ ra ca {time} của {name}?'],
});
