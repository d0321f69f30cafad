/** The help articles, by category. */
export const help = [
  {
    cat: { id: 1, name: 'Chấm công' },
    news: [
      {
        id: 801,
        title: 'Làm sao để vào ca?',
        description: '<p>Mở trang chủ và nhấn nút <b>Vào ca</b> khi bạn đã đến nơi làm việc.</p>',
      },
      {
        id: 802,
        title: 'Không có mạng thì chấm công thế nào?',
        description: '<p>Ứng dụng giữ lần chấm công trên máy và gửi đi khi có mạng trở lại.</p>',
      },
    ],
  },
  {
    cat: { id: 2, name: 'Phiếu lương' },
    news: [
      {
        id: 803,
        title: 'Khi nào tôi thấy phiếu lương?',
        description: '<p>Ngay khi công ty chốt bảng lương của tháng.</p>',
      },
    ],
  },
];

/** The user guide, by category. */
export const guide = [
  {
    cat: { id: 3, name: 'Bắt đầu' },
    news: [
      {
        id: 811,
        title: 'Đăng nhập lần đầu trên điện thoại mới',
        description:
          '<ol><li>Nhập số điện thoại.</li><li>Nhập mã xác thực.</li><li>Chọn nơi làm việc.</li></ol>',
      },
      { id: 812, title: 'Đổi ngôn ngữ', description: '<p>Mở <i>Tài khoản</i>, rồi chọn ngôn ngữ.</p>' },
    ],
  },
  { cat: { id: 4, name: 'Dành cho quản lý' }, news: [] },
];
