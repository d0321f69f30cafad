import { texts } from './catalogue';

export const Messages = texts({
  open_setting: ['Open settings', 'Mở cài đặt'],
  required_permission_contact: [
    'Please allow contacts permission to use this feature.',
    'Bạn vui lòng cho phép quyền truy cập danh bạ để sử dụng tính năng này.',
  ],
});
