import { texts } from './catalogue';

/** The week of a branch as a table. */
export const Messages = texts({
  add_shifts: ['Add shift', 'Thêm ca'],
  no_events: ['No event', 'Không có sự kiện'],
  open_shift_label: ['Open', 'CA MỞ'],
  publish_count: ['Publish {n, plural, one {# shift} other {# shifts}}', 'Công bố {n} Ca'],
  shift_count: ['{n, plural, one {# shift} other {# shifts}}', '{n} Ca'],
  shifts: ['Shifts', 'Ca làm việc'],
  tab_list_shift: ['Shift list', 'Danh sách ca'],
});
