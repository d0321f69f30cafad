import { texts } from './catalogue';

export const Messages = texts({
  month_format: ['MMMM YYYY', 'MMMM, YYYY'],
  next_month: ['Next month', 'Tháng sau'],
  previous_month: ['Previous month', 'Tháng trước'],
  select_period: ['Select dates', 'Chọn ngày'],
  this_month: ['This month', 'Tháng này'],
  this_week: ['This week', 'Tuần này'],
});
