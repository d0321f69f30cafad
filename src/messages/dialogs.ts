import { texts } from './catalogue';

export const Messages = texts({
  code_invalid: [
    'The verification code is invalid! Please enter it again.',
    'Mã xác thực không hợp lệ! Vui lòng nhập lại.',
  ],
  code_invalid_title: ['Validation error', 'Lỗi xác thực'],
  discard: ['Discard', 'Bỏ'],
  discard_change: ['Discard changes', 'Bỏ thay đổi'],
  discard_loss: ['What you have entered will be lost.', 'Nội dung bạn đã nhập sẽ bị mất.'],
  discard_question: ['Discard changes?', 'Bỏ thay đổi?'],
  keep_editing: ['Keep editing', 'Sửa tiếp'],
  save_todo: ['Save this to-do item', 'Lưu việc cần làm này'],
  select_at_least_one_field: ['Select at least 1 field', 'Chọn ít nhất 1 thông tin'],
  version_outdated: [
    'This version is out of date. Please update to the latest one',
    'Phiên bản hiện tại đã cũ. Vui lòng cập nhật phiên bản mới nhất',
  ],
});
