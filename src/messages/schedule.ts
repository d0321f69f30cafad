import { texts } from './catalogue';

export const Messages = texts({
  empty_working_day: ['Empty Working Days', 'Chưa có Ca làm được tạo'],
});
