import { texts } from './catalogue';

export const Messages = texts({
  head_title_choose_country: ['Select Country', 'Chọn quốc gia'],
  no_country_found: ['No country found', 'Không tìm thấy quốc gia nào'],
});
