/*
 * Plays the part of the salary advance suppliers: it shows their offers and fees, records who
 * accepted whose terms, and takes and shows loans. Loans and acceptances live together in the
 * company's part behind advancesOf, which the handlers read and change in place. A member has to
 * accept a supplier's terms through update-agreement before makeLoan takes a loan from it. A new
 * loan then appears in listLoans, which gives either the member's short list or one loan in
 * detail.
 */
import type { Company, Member } from '../company';
import { personOf } from '../company/members';
import { createPart } from '../company/part';
import { DAY_TIME, serverTime } from '../company/serverTime';
import { Refusal } from '../reply';
import { nest } from '../requests/records';
import { showApproval } from '../requests/requests';
import type { MemberCall, Routes } from '../route';
import { shopOf } from '../shop';
import { signIns } from '../signIns';
import { employeeOf } from '../staff';

/**
 * The driver ties a supplier to its entry in offers and so to its integration routes. The key is
 * what the acceptance of the terms is stored under. A supplier without a driver has no offer.
 */
const suppliers = [
  { key: 'binhminh', driver: 'sunrise', name: 'Quỹ Bình Minh', supplier_info: 'Nhận tiền trong ngày.' },
  {
    key: 'hoasen',
    driver: 'lotus',
    name: 'Công ty Tài chính Hoa Sen Việt Nam',
    supplier_info: 'Cần giấy tờ tùy thân cho lần ứng đầu tiên, chi trả trong hai ngày làm việc.',
  },
  { key: 'songhong', driver: 'river', name: 'Sông Hồng', supplier_info: 'Đang bảo trì.' },
  { key: 'truongson', name: 'Trường Sơn', supplier_info: 'Sắp ra mắt.' },
];

const TERMS = 'Khoản ứng được trừ vào kỳ lương gần nhất.';
/**
 * What the offers have in common. The fee rate also stands as a number in detail and as the text
 * '1.5%' in getFee, so the three have to change together.
 */
const offer = {
  fee_rate: 0.015,
  min_fee: 10_000,
  min_amount: 200_000,
  currency_unit: '₫',
  supplier_terms_and_condition_content: TERMS,
};
/**
 * Each key becomes part of two route names, such as integration/sunrise/getFundInfo, and has to
 * equal the driver of a supplier.
 */
const offers: Readonly<Record<string, object>> = {
  // What somebody has earned so far is rarely round.
  sunrise: { ...offer, max_amount: 3_000_789, is_kyc: 1 },
  lotus: { ...offer, max_amount: 5_000_000, is_kyc: 0 },
  river: { ...offer, max_amount: 0, is_error: 1, error_message: 'Sông Hồng đang bảo trì đến hết tuần.' },
};

interface Loan {
  readonly id: number;
  readonly user_id: number;
  readonly created_at: string;
  /**
   * A new loan starts at 0. At -1 and above 0 the manager has decided, above 1 the money counts as
   * received, and at 3 the member is asked to pay.
   */
  readonly status: number;
  readonly amount: number;
  readonly supplier_name: string;
}

/** One of each status, over three years. */
const createLoans = ({ user_id }: Pick<Member, 'user_id'>): Loan[] =>
  [0, 1, 2, 3, 4, -1, -2].map((status, at) => ({
    id: user_id * 100 + at,
    user_id,
    created_at: serverTime()
      .subtract(at * 4 + 1, 'month')
      .format(DAY_TIME),
    status,
    amount: 500_000 * (at + 1),
    supplier_name: suppliers[at % 2]?.name ?? '',
  }));

/**
 * Starts with seven loans for each member. Their ids are a hundred times the user's id plus the
 * position, so user 12 has 1200 to 1206 and members don't collide. The map leads from a user's id
 * to the supplier keys that this user has accepted, each with the value 1.
 */
const advancesOf = createPart(({ members }: Company) => ({
  loans: members.flatMap(createLoans),
  accepted: new Map<number, Record<string, number>>(),
}));

const showLoan = (loan: Loan) => ({
  ...loan,
  name: `Ứng lương ${loan.amount.toLocaleString('en-US')} ₫`,
  currency_unit: '₫',
});

/** The manager decides, before the supplier does anything. */
function approvalOf(call: MemberCall, { status, created_at }: Loan) {
  const user_id = call.company.members.find(({ phone }) => phone === signIns.manager)?.user_id ?? 0;
  // The loan's status says more than an approval can hold, so the sign reduces 1 to 4 to a plain 1
  // and keeps -1. A status of 0 or -2 counts as undecided and yields no decision at all.
  const decision = { user_id, status: Math.sign(status), confirmed_at: created_at };
  const isDecided = status === -1 || status > 0;
  // There is one step with one approver. The process goes under request, where the detail of a
  // loan carries it, and whatever else showApproval returns stays at the top level.
  const { approval_process, ...history } = showApproval(call, {
    steps: [[user_id]],
    decisions: isDecided ? [decision] : [],
  });
  return { request: { approval_process }, ...history };
}

/**
 * Reads the units of the calling member, not of the loan's owner. The two are the same person
 * here, because listLoans looks among the caller's own loans.
 */
function unitsOf(call: MemberCall) {
  const { branch_obj, department, position_obj } = employeeOf(call.company, shopOf(call), call.member);
  return { branch: branch_obj?.name, department, position: position_obj?.name };
}

/**
 * A loan of 1,500,000 costs a fee of 22,500. The amount received is 0 until the status passes 1,
 * and then 1,477,500.
 */
const detail = (call: MemberCall, loan: Loan) => ({
  ...showLoan(loan),
  ...approvalOf(call, loan),
  user: unitsOf(call),
  created_user_obj: personOf(call.company.members, loan.user_id),
  fee: loan.amount * 0.015,
  actually_received_amount: loan.status > 1 ? loan.amount * 0.985 : 0,
  message: loan.status === 3 ? 'Vui lòng thanh toán trước ngày 10.' : null,
  error_message: loan.status === -1 ? 'Số tài khoản không khớp với tên.' : null,
  other_info: [
    {
      title: 'Thanh toán',
      info: [
        { name: 'Số hợp đồng', value: `HD-${loan.id}`, is_copyable: 1 },
        { name: 'Hợp đồng', value: 'Mở', url: `https://partner.example/contracts/${loan.id}` },
        {
          name: 'Mã tra cứu',
          value: `TC${loan.id}`,
          url: `https://partner.example/find/${loan.id}`,
          is_copyable: 1,
        },
      ],
    },
  ],
});

function listLoans(call: MemberCall) {
  const { company, member, query } = call;
  const own = advancesOf(company).loans.filter(({ user_id }) => user_id === member.user_id);
  if (!query.id) return { items: own.map(showLoan) };
  // The search covers the member's own loans, so the id of somebody else's loan gives undefined,
  // just as an unknown one does.
  const loan = own.find(({ id }) => `${id}` === query.id);
  return loan && detail(call, loan);
}

const PHOTOS = ['portrait_picture', 'front_id_card_picture', 'back_id_card_picture'];

function makeLoan({ company, member, body }: MemberCall) {
  const sent = nest(body);
  const { loans, accepted } = advancesOf(company);
  // Both refusals come before the loan is built, so a refused call leaves the list as it was.
  if (!accepted.get(member.user_id)?.[`${sent.supplier_key}`])
    throw new Refusal(7, 'Bạn chưa đồng ý với điều khoản của đơn vị ứng lương.');
  // Lotus is the one driver that asks for papers, and all three pictures must be there.
  if (sent.driver === 'lotus' && !PHOTOS.every(name => sent[name]))
    throw new Refusal(8, 'Thiếu ảnh giấy tờ.');
  // The id is one above the highest in the whole company, not just the member's. The 0 covers an
  // empty list, for which Math.max would give -Infinity; the first id is then 1.
  const loan = {
    id: Math.max(0, ...loans.map(({ id }) => id)) + 1,
    user_id: member.user_id,
    created_at: serverTime().format(DAY_TIME),
    status: 0,
    amount: Number(sent.amount),
    supplier_name: `${sent.supplier_name}`,
  };
  // Goes to the front because the loans made at the start also run from the latest to the oldest.
  loans.unshift(loan);
  return { id: loan.id };
}

/**
 * Makes two routes for each driver in offers, so a new offer needs no further code. An amount of
 * 1,000,000 gives a fee of 15,000.
 */
const integrations: Routes = Object.fromEntries(
  Object.entries(offers).flatMap(([driver, shown]) => [
    [`GET integration/${driver}/getFundInfo`, () => shown],
    [
      `GET integration/${driver}/getFee`,
      ({ query }: MemberCall) => ({ fee: Number(query.amount) * offer.fee_rate, fee_rate: '1.5%' }),
    ],
  ]),
);

export const routes: Routes = {
  'GET salary-loan/get-worked-days-count': ({ company, member, say }) => ({
    frequency: 'by_day',
    worked_count: 17.5,
    standard_working_count: 26,
    agreement: advancesOf(company).accepted.get(member.user_id) ?? {},
    terms_and_condition_title: 'Điều khoản ứng lương',
    terms_and_condition_content: `${say(TERMS)} `.repeat(20),
  }),
  'GET salary-loan/loan-list': listLoans,
  'GET salary-loan/supplier-list': () => suppliers,
  'GET salary-loan/bank-list': () => [
    { name: 'Ngân hàng Á Châu', swift_code: 'ASIA-VN' },
    { name: 'Ngân hàng Đông Đô', swift_code: 'DODO-VN' },
    { name: 'Ngân hàng Phương Nam', swift_code: 'PHNA-VN' },
  ],
  'POST salary-loan/update-agreement': ({ company, member, body }) => {
    const { accepted } = advancesOf(company);
    // The copy keeps earlier acceptances: after binhminh, accepting hoasen leaves both at 1. For a
    // first acceptance there is nothing to spread.
    accepted.set(member.user_id, { ...accepted.get(member.user_id), [`${body.key}`]: 1 });
    return { key: body.key };
  },
  'POST salary-loan/make-loan': makeLoan,
  ...integrations,
};
