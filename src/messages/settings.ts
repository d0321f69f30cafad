/*
 * Supplies the English and Vietnamese wording for settings of storage, language and shift
 * management.
 */
import { texts } from './catalogue';

/**
 * The "1 hour" in the auto-confirm description is plain text, not a placeholder, so another lead
 * time means editing both languages.
 */
export const Messages = texts({
  clear_tmp_files: ['Clear temporary pictures', 'Xóa tệp tạm'],
  clear_tmp_files_desc: [
    'Deletes pictures that the camera has left on this device, for example when you clocked in or out.',
    'Xóa dữ liệu hình ảnh lưu trên thiết bị khi vào ca và ra ca.',
  ],
  settings_shift_management: ['Shift Management Settings', 'Cài đặt quản lý ca'],
  settings_shift_management_auto_confirm: ['Auto confirm', 'Tự động xác nhận'],
  settings_shift_management_auto_confirm_desc: [
    'Confirm registered shifts 1 hour before the week starts',
    'Tự động xác nhận ca đã đăng ký 1 giờ trước khi bắt đầu tuần',
  ],
  storage_settings: ['Storage', 'Lưu trữ'],
  system_language: ['Language', 'Ngôn ngữ'],
});
