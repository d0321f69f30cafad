/*
 * Serves help pages, app logs, QR sign-in, referrals, partner offers and a survey, mostly from
 * fixed data built when the module loads. The help pages and the popup links both draw on the
 * steps taken from the guide, so they share their ids. The QR codes that have been used are the
 * only thing these routes store themselves, one set per company.
 */
import { guide } from '../company/articles';
import { createPart } from '../company/part';
import { DAY_TIME, serverTime } from '../company/serverTime';
import { pagedList } from '../pages';
import { HttpError, page, Refusal } from '../reply';
import type { ForeignRoutes, Routes } from '../route';

/** Codes of browsers that were signed in: each works once. Any text but these and "expired" is a waiting one. */
const usedCodes = createPart(() => new Set<unknown>());

const questions = [
  {
    title: 'Khi nào tôi nhận được tiền?',
    seo_description: 'Trong vòng 7 ngày kể từ ngày đối tác của bạn thanh toán.',
  },
  {
    title: 'Tôi có thể giới thiệu bao nhiêu người?',
    seo_description: 'Không giới hạn số lượng doanh nghiệp mà bạn giới thiệu.',
  },
];

/**
 * Names go round in threes and states in twos: at 0 gives id 1, "Tiệm bánh số 1", waiting and
 * dated today, and at 1 gives id 2, "Nhà hàng số 2", paid and dated a day earlier. The dates are
 * fixed at load and don't move on while the service runs.
 */
const partners = Array.from({ length: 25 }, (_, at) => ({
  id: at + 1,
  name: `${['Tiệm bánh', 'Nhà hàng', 'Siêu thị'][at % 3]} số ${at + 1}`,
  created_at: serverTime().subtract(at, 'day').format(DAY_TIME),
  ...(at % 2
    ? { status: 'Đã thanh toán', status_color: '#7ED321' }
    : { status: 'Đang chờ', status_color: '#FFCB76' }),
}));

const offers = [
  { id: 1, title: 'Giảm 20% phần mềm bán hàng cho khách của Hoxly', url: 'https://partner.example/ban-hang' },
  { id: 2, title: 'Miễn phí 3 tháng dịch vụ kế toán', url: 'https://partner.example/ke-toan' },
];

/**
 * Question ids don't follow the order of the list (12, 3, 4), so a question has to be found by its
 * id and not by its position.
 */
const survey = {
  id: 7,
  code: 'KS7',
  name: 'Bạn thấy Hoxly thế nào?',
  is_required: 0,
  content_header: '<p>Chỉ <b>3 câu hỏi</b>, mất khoảng một phút.</p>',
  content_footer: 'Cảm ơn bạn đã góp ý!',
  questions: [
    {
      id: 12,
      name: 'Bạn có hài lòng không?',
      type: 'radio',
      is_required: 1,
      answers: [
        { id: 1, name: 'Hài lòng', show_suggest: 0 },
        { id: 2, name: 'Chưa hài lòng', show_suggest: 1 },
      ],
    },
    {
      id: 3,
      name: 'Bạn dùng những tính năng nào?',
      type: 'checkbox',
      answers: [
        { id: 1, name: 'Chấm công', show_suggest: 0 },
        { id: 2, name: 'Tính năng khác', show_suggest: 1 },
      ],
    },
    { id: 4, name: 'Bạn có góp ý gì thêm?', type: 'text_area' },
  ],
  actions: { api_callback: 'survey/answer', method: 'post', is_go_to_store: 0 },
};

/**
 * Flattens the news of all guide entries into one list, in guide order.
 */
const steps = guide.flatMap(({ news }) => news);

export const foreignRoutes: ForeignRoutes = {
  'GET /api/help/:id': ({ id, say }) => {
    // The id from the path is text, so the step's id is turned into text for the comparison.
    const step = steps.find(one => `${one.id}` === id);
    if (!step) throw new HttpError(404);
    return page(`<h1>${say(step.title)}</h1>${say(step.description)}`);
  },
};

export const routes: Routes = {
  'POST employee/employee-log-v2': ({ body }) => ({ key: body.key }),
  'POST employee/employee-log': ({ body }) => {
    // With a message the handler returns nothing; an absent or empty one is refused.
    if (!body.message) throw new Refusal(1, 'Vui lòng nhập mô tả.');
  },

  'POST auth/login-with-qr-code': ({ company, body }) => {
    // The used codes are checked before this one is added, so the confirming call itself still
    // gets "waiting". The next call with the same code gets "timeout". Calls of another type leave
    // the code unused and can be repeated.
    const { qr_code, type } = body;
    if (qr_code === 'expired' || usedCodes(company).has(qr_code)) return { status: 'timeout' };
    if (type === 'confirm') usedCodes(company).add(qr_code);
    return {
      status: 'waiting',
      client_platform: 'Windows 11',
      client_name: 'Firefox',
      client_ip: '203.0.113.7',
    };
  },

  'POST hoxly-app-introduction/generate-code': ({ member }) => `MAY${member.user_id}`,
  'GET hoxly-app-introduction/qna-list': () => questions,
  'GET hoxly-app-introduction/get-referred-user-infos': ({ company, query }) =>
    pagedList(company.first ? [] : partners, query),
  'GET partner/list': ({ query }) => pagedList(offers, query),

  'GET survey/get-survey-by-code': ({ query }) => (query.code === survey.code ? survey : null),
  'POST survey/answer': ({ body }) => ({ id: body.id }),

  'GET meta/popup-demo': ({ origin }) => steps.map(({ id }) => `${origin}/api/help/${id}`),
};
