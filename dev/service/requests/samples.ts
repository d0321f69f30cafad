import type { Dayjs } from 'dayjs';
import type { Company, Member } from '../company';
import { DAY, DAY_TIME } from '../company/serverTime';
import { slotId } from '../company/slots';
import type { Fields } from './records';

interface Sample {
  readonly company: Company;
  readonly member: Member;
  /** The day that the request is about. */
  readonly day: Dayjs;
}

const at = (day: Dayjs, time: string) => `${day.format(DAY)} ${time}`;
const shiftsOf = ({ company, member }: Sample) =>
  company.shifts.filter(({ user_id }) => user_id === member.user_id);

function correction(sample: Sample): Fields {
  const shift = shiftsOf(sample)[0];
  return {
    employee_shift_id: shift?.id,
    checkin_time: shift?.start_time,
    checkout_time: shift?.end_time.replace(':00:00', ':08:00'),
    reason: 'Máy chấm công ở quầy mất mạng lúc tan ca nên em không bấm được giờ ra.',
  };
}

const lines = [
  { content: 'Giấy in A4 Double A 80 gsm', amount: 10, price: 78_000, note: 'Giao tại quầy' },
  { content: 'Mực in HP 107A chính hãng', amount: 2, price: 675_000 },
];

/** What people have sent, by the type of the request: newest first. */
export const samples: Readonly<Record<string, (sample: Sample) => Fields>> = {
  onleave: ({ day }) => ({
    type: 1,
    from_date: day.format(DAY),
    to_date: day.add(2, 'day').format(DAY),
    workingday_config_id: 601,
    shift_ids: [101],
    handover_to: 5009,
    tel: '0901000009',
    reason: 'Đưa con đi khám ở Bệnh viện Nhi Trung ương, lịch hẹn sáng thứ Hai và tái khám sáng thứ Tư.',
  }),
  'employee-shift': correction,
  purchase: ({ day }) => ({
    date: day.format(DAY),
    payment_type_id: 501,
    products: lines.map(({ content, ...line }) => ({ name: content, ...line })),
    note: 'Máy in quầy thu ngân hết mực.',
  }),
  overtime: ({ day }) => ({
    start_time: at(day, '18:00:00'),
    end_time: at(day, '21:30:00'),
    overtime_type_id: 581,
    reason: 'Kiểm kho cuối năm',
  }),
  'late-soon': ({ day }) => ({
    from_time: at(day, '07:00:00'),
    to_time: at(day, '08:30:00'),
    shift_ids: [101],
    reason: 'Xe hỏng giữa đường',
  }),
  'business-trip': ({ day }) => ({
    from_time: at(day, '08:00:00'),
    to_time: day.add(1, 'day').format(DAY_TIME),
    shift_ids: [101, 102],
    place: 'Chi nhánh Đà Nẵng, 48 Bạch Đằng',
    reason: 'Hướng dẫn nhân viên mới',
  }),
  'shift-change': sample => {
    const [from, to] = shiftsOf(sample).slice(-2);
    return {
      from_user_id: sample.member.user_id,
      from_employee_shift_id: from?.id,
      from_working_day: from?.working_day,
      ...(sample.member.user_id % 2 && {
        to_user_id: 5009,
        to_employee_shift_id: to?.id,
        to_working_day: to?.working_day,
      }),
      reason: 'Con ốm',
    };
  },
  'register-shift': ({ day, member }) => ({
    shift_week_id: slotId({ branch_id: member.branch_id, shift_id: 103, working_day: day.format(DAY) }),
    date: day.format(DAY),
    note: '',
  }),
  advance: ({ day }) => ({
    parent_alias: 'tam-ung',
    allowance_id: 541,
    allowance_day: day.format(DAY),
    title: 'Ứng lương tháng này',
    amount: 1_500_000,
    reason_content: 'Đóng học phí cho con',
  }),
  discipline: ({ day }) => ({
    parent_alias: 'ky-luat',
    allowance_id: 551,
    allowance_day: day.format(DAY),
    title: 'Đi muộn lần thứ tư',
    amount: 100_000,
    reason_content: 'Đã nhắc nhở ba lần',
  }),
  bonus: ({ day }) => ({
    parent_alias: 'thuong',
    allowance_id: 561,
    allowance_day: day.format(DAY),
    title: 'Vượt doanh số',
    amount: 500_000,
    reason_content: 'Bán 120 phần bánh trong ngày',
  }),
  payment: ({ day, member }) => ({
    date: day.format(DAY),
    total_amount: 2_350_000,
    payment_type_id: 501,
    purpose: 'Tiền điện tháng 12',
    account_name: member.name.toUpperCase(),
    bank_name: 'Ngân hàng TMCP Ngoại thương Việt Nam',
    bank_account: '0071001234567',
    reason: 'Đến hạn ngày 10',
  }),
  'payment-cost': () => ({
    costs: [
      { name: 'Taxi', price: 180_000, description: 'Sân bay về chi nhánh' },
      { name: 'Ăn trưa', price: 95_500 },
    ],
  }),
  'general-request-form': ({ day, member }) => ({
    date: day.format(DAY),
    detail_items: lines,
    payment_type_id: 501,
    sub_request_type_id: 511,
    bank_name: 'Ngân hàng Á Châu',
    account_number: '123456789',
    account_name: member.name.toUpperCase(),
    purpose: 'Văn phòng phẩm quý 1',
  }),
  'advance-reimbursement': ({ day }) => ({
    title: 'Hoàn ứng chuyến đi Đà Nẵng',
    date: day.format(DAY),
    detail_items: lines,
    payment_type_id: 502,
    sub_request_type_id: 522,
    advance_group_id: 531,
    money_reimburse: -250_000,
    purpose: 'Mở chi nhánh',
  }),
  'borrow-vehicle': ({ day }) => ({
    from_date: day.format(DAY),
    to_date: day.add(1, 'day').format(DAY),
    amount: 1,
    vehicle_type: 'Xe tải nhỏ',
    start_point: 'Kho Thủ Đức',
    end_point: 'Chi nhánh Quận 1',
    reason: 'Chở bàn ghế',
  }),
  'borrow-items': ({ day }) => ({
    from_date: day.format(DAY),
    to_date: day.add(3, 'day').format(DAY),
    items: [
      { name: 'Máy chiếu', amount: 1 },
      { name: 'Loa kéo', amount: 2 },
    ],
    note: 'Tiệc tất niên',
  }),
  meal: ({ day }) => ({
    from_date: day.format(DAY),
    to_date: day.format(DAY),
    shift_id: 102,
    meal_coefficient: 2,
    meal_type_id: 571,
    note: 'Không ăn hành',
  }),
  'quit-work': ({ day }) => ({
    date: day.add(30, 'day').format(DAY),
    handover_user_id: 5009,
    reason: 'Chuyển về quê sống cùng gia đình',
  }),
  uniform: ({ day }) => ({
    size: 'L',
    pieces: 2,
    needed_on: day.format(DAY),
    collected_at: '14:30:00',
  }),
};
