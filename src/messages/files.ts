import { texts } from './catalogue';

export const Messages = texts({
  cannot_read_file: [
    '“{name}” can’t be read. Please choose it again.',
    'Không đọc được “{name}”. Vui lòng chọn lại.',
  ],
  file_cant_process: ["Can't process this media", 'Không thể xử lý tệp này'],
  image_cannot_displayed: [
    'This image cannot be displayed... Please try again.',
    'Không hiển thị được hình ảnh này... Vui lòng thử lại.',
  ],
  link_copied: ['Link copied', 'Đã sao chép liên kết'],
  open: ['Open', 'Mở'],
  remove_file: ['Remove {name}', 'Bỏ {name}'],
  saved: ['Saved', 'Đã lưu'],
  share: ['Share', 'Chia sẻ'],
  share_or_save: ['Share or save', 'Chia sẻ hoặc lưu'],
});
