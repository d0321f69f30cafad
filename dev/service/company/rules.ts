/*
 * Builds the company's list of 25 rules by going round the five texts again and again. Ids,
 * numbers in the titles and dates all fall together along the list, which keeps the newest first.
 * Only the first rule has a picture and files.
 */
import { authorId } from './members';
import { createPart } from './part';
import { DAY_TIME, serverTime } from './serverTime';
import type { StoredFile } from './uploads';

/**
 * Ids run from 845 (821 + 25 - 1) down to 821, and the numbers in the titles from 25 down to 1.
 */
const COUNT = 25;

const texts = [
  ['Nội quy ca làm việc', 'Giờ giấc, đồng phục và việc bàn giao ca.'],
  [
    'An toàn vệ sinh thực phẩm',
    'Rửa tay, bảo quản nguyên liệu và kiểm tra nhiệt độ tủ lạnh mỗi ngày hai lần.',
  ],
  ['Quy trình xin nghỉ phép', 'Gửi đơn trước ít nhất ba ngày.'],
  [
    'Quy định về việc sử dụng điện thoại cá nhân trong giờ làm việc tại quầy và khu vực bếp',
    'Điện thoại để trong tủ cá nhân. Quản lý ca giữ số liên lạc khẩn cấp cho người nhà của nhân viên.',
  ],
  ['Phòng cháy chữa cháy', 'Vị trí bình chữa cháy, lối thoát hiểm và số điện thoại khẩn cấp.'],
] as const;

/**
 * The drawing has to be encoded: a bare # of a colour would begin the fragment of the URL and cut
 * the picture off there.
 */
const toPicture = (drawing: string) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 320 180">${drawing}</svg>`)}`;

const cover = toPicture(
  '<path fill="#2b5fe3" d="M0 0h320v180H0z"/><path fill="#fff" d="M40 70h240v90H40z"/><path fill="#f29a2e" d="M30 40h260v34H30z"/>',
);

const illustrated = {
  thumbnail: cover,
  files: [
    {
      id: 701,
      path: 'rules/noi-quy.pdf',
      name: 'noi-quy.pdf',
      url: 'https://static.hoxly.example/rules/noi-quy.pdf',
    },
    { id: 702, path: 'rules/cua-hang.png', name: 'cua-hang.png', url: cover },
  ],
};

/**
 * `description` is HTML in percent-encoding, whereas `summary` is plain text.
 */
export interface Rule {
  readonly id: number;
  readonly title: string;
  readonly summary: string;
  readonly description: string;
  readonly thumbnail: string;
  readonly status: number;
  readonly created_at: string;
  readonly user_id: number;
  readonly files: readonly StoredFile[];
}

/** The rules of the company, the newest first. */
export const rulesOf = createPart(({ members }): Rule[] =>
  Array.from({ length: COUNT }, (_, at) => {
    // The remainder stays within the list: rule 7 takes text 2.
    const [title, summary = ''] = texts[at % texts.length] ?? [];
    // `illustrated` is spread last so that it replaces the empty `thumbnail` and `files`.
    // Spreading false adds nothing to the other rules.
    return {
      id: 821 + COUNT - 1 - at,
      title: `${COUNT - at}. ${title}`,
      summary,
      description: encodeURIComponent(
        `<p>Có mặt trước giờ vào ca 10 phút.</p><p>Mặc đồng phục và bàn giao quầy sạch sẽ.</p>`,
      ),
      thumbnail: '',
      status: 1,
      created_at: serverTime()
        .subtract(3 * at, 'day')
        .format(DAY_TIME),
      user_id: authorId(members),
      files: [],
      ...(at === 0 && illustrated),
    };
  }),
);
