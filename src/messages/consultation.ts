import { texts } from './catalogue';

/** Asking the service's staff for a demonstration. */
export const Messages = texts({
  book_consultation_success: [
    'We will contact you as soon as possible!',
    'Chúng tôi sẽ liên hệ với bạn trong thời gian sớm nhất!',
  ],
  please_fill_phone_or_email: [
    'Please fill in your phone number or email.',
    'Vui lòng nhập số điện thoại hoặc email.',
  ],
  submit: ['Submit', 'Gửi yêu cầu'],
});
