import { texts } from './catalogue';

export const Messages = texts({
  cannot_read_file: [
    '“{name}” can’t be read. Please choose it again.',
    'Không đọc được “{name}”. Vui lòng chọn lại.',
  ],
  file_cant_process: ["Can't process this media", 'Không thể xử lý tệp này'],
  remove_file: ['Remove {name}', 'Bỏ {name}'],
});
