import { texts } from './catalogue';

export const Messages = texts({
  attach_file: ['Attach a file', 'Đính kèm tệp'],
  commented_meanwhile: [
    'Not done yet, as there is a new comment:\n\n{comments}',
    'Chưa thực hiện vì có bình luận mới:\n\n{comments}',
  ],
  hide_hashtag: ['Hide', 'Ẩn'],
  mention_people: ['People to mention', 'Người có thể nhắc đến'],
  placeholder_input_comment: [
    'Ask a question or post an update ...',
    'Đặt câu hỏi hoặc thông tin cập nhật...',
  ],
  view: ['View', 'Xem'],
  write_a_comment: ['Write a comment', 'Viết bình luận'],
});
