import { texts } from './catalogue';

/** The ways to help outside the app. */
export const Messages = texts({
  for_employee: ['For employees', 'Dành cho nhân viên'],
  for_manager: ['For managers', 'Dành cho quản lý'],
  help_center: ['Help center', 'Trung tâm trợ giúp'],
  i_need_more_support: ['I need more support', 'Tôi cần hỗ trợ thêm'],
  live_call: ['Call', 'Gọi điện'],
  live_chat: ['Chat', 'Trò chuyện'],
  open_page: ['Open the page', 'Mở trang'],
  opens_in_tab: ['This page opens in a tab of its own.', 'Trang này sẽ mở trong một tab riêng.'],
  start_experience: ['Get started', 'Bắt đầu trải nghiệm'],
  support: ['Support', 'Hỗ trợ'],
  support_ask_menu: ['Questions and answers', 'Hỏi đáp'],
  support_center: ['Support center', 'Trung tâm hỗ trợ'],
  support_copy_right: ['Hoxly. All rights reserved.', 'Hoxly. Đã đăng ký bản quyền.'],
  support_faq_menu: ['Frequently asked questions', 'Câu hỏi thường gặp'],
  support_license_menu: ['License', 'Giấy phép'],
  support_private_menu: ['Privacy policy', 'Chính sách bảo mật'],
  support_title: ['Support 24/7', 'Hỗ trợ 24/7'],
  term_of_use: ['The terms of use', 'Điều khoản sử dụng'],
  user_guide: ['User guide', 'Hướng dẫn sử dụng'],
  video_tutoria: ['Video', 'Video hướng dẫn'],
});
