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
