import { texts } from './catalogue';

/** What people add to an open clock-in, and the code by which others clock them. */
export const Messages = texts({
  add_note: ['Add note', 'Thêm ghi chú'],
  code_outdated: [
    'This code is no longer valid. Press Retry to get a new one.',
    'Mã này đã hết hiệu lực. Nhấn Thử lại để lấy mã mới.',
  ],
  my_qrcode: ['My QR', 'Mã của tôi'],
  no_open_clock_in: ['You are not clocked in any more.', 'Bạn không còn trong ca làm.'],
  pin: ['Pin', 'Ghim'],
  save_success: ['Saved successfully!', 'Lưu thành công!'],
});
