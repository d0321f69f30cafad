import { texts } from './catalogue';

export const Messages = texts({
  head_title_choose_country: ['Select Country', 'Chọn quốc gia'],
});
