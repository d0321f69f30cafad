import { authorId } from './members';
import { createPart } from './part';
import { DAY_TIME, serverTime } from './serverTime';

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

/** The rules of the company. */
export const rulesOf = createPart(({ members }) => [
  {
    id: 821,
    title: 'Nội quy ca làm việc',
    summary: 'Giờ giấc, đồng phục và việc bàn giao ca.',
    description: '<p>Có mặt trước giờ vào ca 10 phút.</p><p>Mặc đồng phục và bàn giao quầy sạch sẽ.</p>',
    thumbnail: '',
    status: 1,
    created_at: serverTime().subtract(90, 'day').format(DAY_TIME),
    user_id: authorId(members),
    files: [{ id: 1, name: 'noi-quy.pdf', url: 'https://static.hoxly.example/rules/noi-quy.pdf' }],
  },
]);
