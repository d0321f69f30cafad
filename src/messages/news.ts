import { texts } from './catalogue';

export const Messages = texts({
  empty_information: ['No information', 'Không có thông tin'],
  empty_rule: ['No rules', 'Chưa có nội quy nào'],
  rules: ['Rules', 'Nội quy'],
});
