/** Help articles, support, and what Hoxly asks its users. */
export const words = {
  'Làm sao để vào ca?': 'How do I clock in?',
  '<p>Mở trang chủ và nhấn nút <b>Vào ca</b> khi bạn đã đến nơi làm việc.</p>':
    '<p>Open the home page and press <b>Clock in</b> once you are at your workplace.</p>',
  'Không có mạng thì chấm công thế nào?': 'How do I clock in without a network?',
  '<p>Ứng dụng giữ lần chấm công trên máy và gửi đi khi có mạng trở lại.</p>':
    '<p>The app keeps it on the phone, and sends it when the network is back.</p>',
  'Phiếu lương': 'Payslips',
  'Khi nào tôi thấy phiếu lương?': 'When do I see my payslip?',
  '<p>Ngay khi công ty chốt bảng lương của tháng.</p>':
    '<p>As soon as the company has closed the payroll of the month.</p>',
  'Bắt đầu': 'Getting started',
  'Đăng nhập lần đầu trên điện thoại mới': 'Sign in on a new phone',
  '<ol><li>Nhập số điện thoại.</li><li>Nhập mã xác thực.</li><li>Chọn nơi làm việc.</li></ol>':
    '<ol><li>Enter your phone number.</li><li>Enter the verification code.</li><li>Choose your workplace.</li></ol>',
  'Đổi ngôn ngữ': 'Change the language',
  '<p>Mở <i>Tài khoản</i>, rồi chọn ngôn ngữ.</p>': '<p>Open <i>More</i>, then choose a language.</p>',
  'Dành cho quản lý': 'For managers',

  'Khi nào tôi nhận được tiền?': 'When do I get the money?',
  'Trong vòng 7 ngày kể từ ngày đối tác của bạn thanh toán.': 'Within 7 days after your partner has paid.',
  'Tôi có thể giới thiệu bao nhiêu người?': 'How many people can I refer?',
  'Không giới hạn số lượng doanh nghiệp mà bạn giới thiệu.': 'As many businesses as you like.',
  'Đã thanh toán': 'Paid',
  'Đang chờ': 'Waiting',
  'Giảm 20% phần mềm bán hàng cho khách của Hoxly': '20% off sales software for customers of Hoxly',
  'Miễn phí 3 tháng dịch vụ kế toán': '3 months of accounting for free',

  'Bạn thấy Hoxly thế nào?': 'How do you like Hoxly?',
  '<p>Chỉ <b>3 câu hỏi</b>, mất khoảng một phút.</p>': '<p>Only <b>3 questions</b>, about a minute.</p>',
  'Cảm ơn bạn đã góp ý!': 'Thank you for your feedback!',
  'Bạn có hài lòng không?': 'Are you satisfied?',
  'Hài lòng': 'Yes',
  'Chưa hài lòng': 'Not yet',
  'Bạn dùng những tính năng nào?': 'Which features do you use?',
  'Tính năng khác': 'Others',
  'Bạn có góp ý gì thêm?': 'Is there anything else you want to tell us?',
  'Vui lòng nhập mô tả.': 'Please enter a description.',
};
