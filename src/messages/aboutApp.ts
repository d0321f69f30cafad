import { texts } from './catalogue';

/** About the app, its updates and its rating. */
export const Messages = texts({
  about_hoxly: ['About Hoxly', 'Về Hoxly'],
  app_checking_for_update: ['Checking for updates...', 'Đang kiểm tra cập nhật'],
  app_up_to_date: ['Your app is up to date', 'Ứng dụng của bạn đã là phiên bản mới nhất'],
  book_a_consultation: ['Book a consultation', 'Đặt lịch tư vấn'],
  check_for_update: ['Check for updates', 'Kiểm tra cập nhật'],
  confirm_update_from_store: [
    "There's a new version. Do you want to update to it?",
    'Đã có phiên bản mới. Bạn có muốn cập nhật phiên bản mới nhất không?',
  ],
  introduce_hoxly: ['Recommend Hoxly and get 500k!', 'Giới thiệu Hoxly nhận 500k!'],
  or: ['or', 'hoặc'],
  rating_satisfied: [
    'If you like Hoxly, please rate it on the {store}, so that others find it too!',
    'Nếu trải nghiệm của bạn là hài lòng hãy chấm điểm cho Hoxly trên {store} để người khác tìm thấy Hoxly như bạn!',
  ],
  rating_unsatisfied: [
    'Hoxly really wants you to work more efficiently and simply. We always try to upgrade our products to help you have a good experience. If your experience is not good, please contact us at {contact}.',
    'Hoxly thật sự mong muốn bạn làm việc hiệu quả và đơn giản hơn. Chúng tôi luôn nỗ lực nâng cấp sản phẩm để giúp bạn trải nghiệm được tốt nhất. Nếu trải nghiệm của bạn chưa tốt hãy gửi email cho chúng tôi qua {contact}.',
  ],
  report_bug: ['Report a problem', 'Báo lỗi'],
  support: ['Support', 'Hỗ trợ'],
});
