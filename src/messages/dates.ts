import { texts } from './catalogue';

/** Names of days, and formats for the date library. */
export const Messages = texts({
  date_short_format: ['DD MMM', 'DD/MM'],
  day_has_passed: [
    'The date is {day}. That day has passed since you opened this page.',
    'Ngày đã chọn là {day}. Ngày này đã qua kể từ khi bạn mở trang này.',
  ],
  due_date_format: ['DD MMM', 'DD/MM'],
  due_date_format_today: ['h:mm A', 'h:mm A'],
  end_time_must_later: ['End time must be later than start time', 'Giờ kết thúc phải sau giờ bắt đầu'],
  next_day_short: ['next day', 'HS'],
  previous_day_short: ['previous day', 'HT'],
  today: ['Today', 'Hôm nay'],
  yesterday: ['Yesterday', 'Hôm qua'],
});

/** Short names, in the order of the year. */
export const Months = texts({
  jan: ['Jan', 'Th 1'],
  feb: ['Feb', 'Th 2'],
  mar: ['Mar', 'Th 3'],
  apr: ['Apr', 'Th 4'],
  may: ['May', 'Th 5'],
  jun: ['Jun', 'Th 6'],
  jul: ['Jul', 'Th 7'],
  aug: ['Aug', 'Th 8'],
  sep: ['Sep', 'Th 9'],
  oct: ['Oct', 'Th 10'],
  nov: ['Nov', 'Th 11'],
  dec: ['Dec', 'Th 12'],
});
