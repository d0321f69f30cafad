/*
 * Notices in English and Vietnamese that the app is too old or has been updated, or that
 * privileges have changed. A placeholder such as `{x}` must stand in both languages.
 */
import { texts } from './catalogue';

export const Messages = texts({
  notify_app_update: [
    'This version is old. Please update to the new version!',
    'Phiên bản này đã cũ. Vui lòng cập nhật phiên bản mới!',
  ],
  tabs_config_changed: [
    'Your organization has just updated the privilege configurations. Press OK to update',
    'Doanh nghiệp của bạn vừa thay đổi phân quyền. Nhấn OK để cập nhật',
  ],
  x_app_updated: ['{x} has been updated', '{x} đã cập nhật mới'],
  x_app_updated_desc: [
    'The app has just been updated, please refresh your app.',
    'Ứng dụng vừa được cập nhật, vui lòng khởi động lại để làm mới.',
  ],
});
