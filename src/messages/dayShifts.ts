import { texts } from './catalogue';

/** The user's own shifts of today. */
export const Messages = texts({
  confirm_employee_checkin: [
    'Do you want to check in to your shift at {time}?',
    'Bạn xác nhận bắt đầu ca làm lúc {time}',
  ],
  confirm_employee_checkout: [
    'Do you want to check out of your shift at {time}?',
    'Bạn xác nhận kết thúc ca làm lúc {time}',
  ],
  daily_checkin_time: ['Check in', 'Vào ca'],
  daily_checkout_time: ['Check out', 'Ra ca'],
  employee_shift_in_day: ['Today’s shifts', 'Danh sách ca'],
});
