import { texts } from './catalogue';

export const Messages = texts({
  allow_to_get_noti: ['Allow Notifications', 'Cho phép thông báo'],
  create_business_on_hoxly: ['Create workplace on Hoxly', 'Tạo doanh nghiệp trên Hoxly'],
  first_steps: ['First steps', 'Những bước đầu tiên'],
  first_steps_done: ['There is nothing left to set up.', 'Không còn việc thiết lập nào.'],
  intro_description_1: [
    'Clock in/out via GPS, Wi-Fi, QR Code with AI Technology',
    'Chấm công bằng GPS, Wi-Fi, mã QR với công nghệ AI',
  ],
  intro_description_2: ['Automatic work scheduling', 'Tự động xếp ca làm việc'],
  intro_description_3: ['Task and Workflow management', 'Quản lý công việc và quy trình'],
  intro_description_4: ['Salary Advance and Payslip', 'Ứng lương và phiếu lương'],
  intro_description_5: ['100% digitized documents', 'Số hóa 100% tài liệu'],
  intro_description_6: ['Manage internal notifications and news', 'Quản lý thông báo và tin tức nội bộ'],
  intro_description_7: ["Tracking employees' locations", 'Theo dõi vị trí nhân viên'],
  join_team_on_hoxly: ['Join team on Hoxly', 'Tham gia nhóm trên Hoxly'],
  join_your_team: ['Join your team', 'Tham gia nhóm của bạn'],
  open_email_app: ['Open Email App', 'Mở ứng dụng email'],
  permission_asking_title: [
    "Enable Notifications to make sure you don't miss any updates",
    'Bật thông báo để không bỏ lỡ cập nhật nào',
  ],
  stay_turned_for_the_mail: [
    'Stay tuned for the email or check your phone number',
    'Hãy chú ý email hoặc tin nhắn điện thoại của bạn',
  ],
  to_access_to_hoxly: [
    'To get access to Hoxly,\n your manager has to invite you',
    'Để sử dụng Hoxly,\n bạn cần được quản lý mời',
  ],
  try_hoxly_for_free: [
    'Try Hoxly for free,\n find the right plan later',
    'Dùng thử Hoxly miễn phí,\n chọn gói phù hợp sau',
  ],
  we_send_you_an_email: [
    'Once you are invited, we will send you an email with everything you need to get started.',
    'Khi bạn được mời, chúng tôi sẽ gửi email hướng dẫn để bạn bắt đầu.',
  ],
});
