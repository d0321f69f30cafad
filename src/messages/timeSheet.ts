import { texts } from './catalogue';

/** The week of a branch as a table. */
export const Messages = texts({
  draft: ['Draft', 'Chưa công bố'],
  open_shift_label: ['Open', 'Ca mở'],
  publish_count: ['Publish {n, plural, one {# shift} other {# shifts}}', 'Công bố {n} Ca'],
  shift_count: ['{n, plural, one {# shift} other {# shifts}}', '{n} Ca'],
  tab_list_shift: ['Shift list', 'Danh sách ca'],
});
