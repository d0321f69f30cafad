import { texts } from './catalogue';

/** Recommending the app to other businesses. */
export const Messages = texts({
  how_to_introduce: ['How to recommend', 'Cách thức giới thiệu'],
  how_to_receive_money: ['How you get the money', 'Cách thức nhận tiền'],
  hoxly_rewards: ['Rewards', 'Ưu đãi'],
  introduce_app: ['Recommend the app', 'Giới thiệu ứng dụng'],
  invitation: [
    'Hello, please use my referral code {code} to sign up for Hoxly and get a special offer worth up to 300,000 VND when you sign a contract.\n1. Sign up online, with the code filled in: {link}',
    'Xin chào bạn, hãy sử dụng Mã giới thiệu {code} của tôi để đăng ký dịch vụ Hoxly nhận ưu đãi đặc biệt trị giá đến 300.000 VNĐ khi ký hợp đồng.\n1. Link Đăng ký Online đã nhập sẵn Mã giới thiệu: {link}',
  ],
  invitation_hotline: ['2. Sign up by phone, 24/7: {phone}', '2. Tổng đài Đăng ký dịch vụ 24/7: {phone}'],
  invited_partner: ['Partners invited', 'Đối tác đã mời'],
  money_1: [
    'Hoxly calls you to confirm your bank account.',
    'Hoxly sẽ liên hệ với bạn qua số điện thoại của bạn để xác thực lại số tài khoản.',
  ],
  money_2: [
    'Hoxly pays into that account within 7 days of your partner’s payment.',
    'Hoxly sẽ thanh toán vào số tài khoản bạn cung cấp, trong vòng 7 ngày kể từ ngày Đối tác bạn đã thanh toán.',
  ],
  reward: [
    'If you like Hoxly, recommend it to other business owners and get 500,000 VND at once. Hoxly serves more than 30 fields of business all over the world, and tens of thousands of companies use it. We believe that it is the better solution for many others too.',
    'Nếu trải nghiệm Hoxly của bạn tốt, bạn có thể giới thiệu cho Những nhà kinh doanh khác và nhận ngay 500.000 VNĐ. Hoxly phục vụ cho hơn 30 lĩnh vực kinh doanh trên toàn cầu và hàng chục ngàn doanh nghiệp sử dụng, chúng tôi tin rằng Hoxly đem đến giải pháp tốt hơn cho nhiều doanh nghiệp trên thế giới.',
  ],
  share_invitation: ['Share the invitation', 'Chia sẻ lời mời'],
  step_1: [
    'Send this link to friends or business partners.',
    'Gửi link này cho bạn bè hoặc đối tác kinh doanh của bạn.',
  ],
  step_2: [
    'Hoxly tells you when they have installed the app.',
    'Sau khi họ cài đặt ứng dụng, Hoxly sẽ thông báo cho bạn biết bạn của bạn đã cài đặt thành công.',
  ],
  step_3: [
    'Hoxly calls the number with which your partner has signed up, and asks what they need.',
    'Hoxly sẽ liên hệ với Số Điện Thoại mà Đối tác đã sử dụng để đăng ký và tìm hiểu nhu cầu.',
  ],
  step_4: [
    'Hoxly confirms what your partner needs and plans the payment.',
    'Hoxly sẽ xác nhận Đối tác của bạn có nhu cầu và lên kế hoạch Chờ đợi thanh toán.',
  ],
  step_5: [
    'Hoxly pays you as soon as your partner has paid.',
    'Hoxly sẽ thanh toán ngay cho bạn khi chúng tôi nhận được thanh toán từ Đối tác của bạn.',
  ],
});
