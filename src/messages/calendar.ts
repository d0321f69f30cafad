import { texts } from './catalogue';

export const Messages = texts({
  current_year: ['Current year', 'Năm hiện tại'],
  earlier: ['Earlier', 'Trước đó'],
  later: ['Later', 'Sau đó'],
  month_format: ['MMMM YYYY', 'MMMM, YYYY'],
  next_month: ['Next month', 'Tháng sau'],
  previous_month: ['Previous month', 'Tháng trước'],
  select_month: ['Select a month', 'Chọn tháng'],
  select_period: ['Select dates', 'Chọn ngày'],
  select_year: ['Select a year', 'Chọn năm'],
  this_month: ['This month', 'Tháng này'],
  this_week: ['This week', 'Tuần này'],
});
