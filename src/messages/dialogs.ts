import { texts } from './catalogue';

export const Messages = texts({
  code_invalid: [
    'The verification code is invalid! Please enter it again.',
    'Mã xác thực không hợp lệ! Vui lòng nhập lại.',
  ],
  code_invalid_title: ['VERIFICATION ERROR', 'LỖI XÁC THỰC'],
  setting: ['Settings', 'Cài đặt'],
  version_outdated: [
    'This version is out of date. Please update to the latest one',
    'Phiên bản hiện tại đã cũ. Vui lòng update phiên bản mới nhất',
  ],
});
