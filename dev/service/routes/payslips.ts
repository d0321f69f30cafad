/*
 * Serves payslips that are worked out on each request, while the confirmations of employees are
 * kept. A payroll is a month as a number, and a payslip id is that number with the user's id put
 * behind it. Calls carry both kinds of id, so a route has to know which one it holds. Confirming
 * uses the same lookup as the detail view, which shows the newest answer.
 */
import type { Company, Member } from '../company';
import { createPart } from '../company/part';
import { DAY_TIME, serverTime } from '../company/serverTime';
import { Refusal } from '../reply';
import type { MemberCall, Routes } from '../route';

interface Confirmation {
  readonly payslip: number;
  readonly is_employee_confirm: number;
  readonly employee_confirm_date: string;
}

/** The payrolls of this month and the two before it, by "202612". The company has closed the oldest one. */
const payrolls = () => [0, 1, 2].map(back => Number(serverTime().subtract(back, 'month').format('YYYYMM')));
const payrollsOf = ({ first }: Company) => (first ? [] : payrolls());
const isClosed = (payroll: number) => payroll === payrolls().at(-1);
/**
 * Joins the digits instead of adding: payroll 202612 and user 45 give 20261245.
 */
const payslipId = (payroll: unknown, { user_id }: Pick<Member, 'user_id'>) => Number(`${payroll}${user_id}`);
const nameOf = (payroll: number) => `Phiếu lương tháng ${payroll % 100}/${Math.floor(payroll / 100)}`;

/** The latest first. */
const confirmationsOf = createPart(({ members }): Confirmation[] => {
  const [, , oldest] = payrolls();
  // Midnight on the 4th of last month. The answers below then fall on the 5th at 09:00 and on the
  // 4th at 18:00 and 17:00. This order matters, because `read` takes the first match, and so new
  // answers go in front.
  const day = serverTime().subtract(1, 'month').startOf('month').add(3, 'day');
  return members.flatMap(member =>
    [
      { is_employee_confirm: 1, time: day.add(33, 'hour') },
      { is_employee_confirm: 0, time: day.add(18, 'hour') },
      { is_employee_confirm: 1, time: day.add(17, 'hour') },
    ].map(({ is_employee_confirm, time }) => ({
      payslip: payslipId(oldest, member),
      is_employee_confirm,
      employee_confirm_date: time.format(DAY_TIME),
    })),
  );
});

/**
 * The keys have to match those of `salaryOf`, as they give each value its name and group.
 */
const columns = {
  identification: { name: 'Mã nhân viên', group: 'basic_info' },
  full_name: { name: 'Họ và tên', group: 'basic_info' },
  standard_days: { name: 'Ngày công chuẩn', group: 'working' },
  worked_days: { name: 'Ngày công thực tế', group: 'working' },
  overtime_hours: { name: 'Giờ tăng ca', group: 'working' },
  basic_salary: { name: 'Lương cơ bản', group: 'income' },
  worked_salary: { name: 'Lương theo ngày công', group: 'income' },
  overtime_pay: { name: 'Tiền tăng ca', group: 'income' },
  lunch: { name: 'Phụ cấp ăn trưa', group: 'income' },
  sales_bonus: { name: 'Thưởng doanh số toàn chi nhánh quý IV', group: 'income' },
  social_insurance: { name: 'Bảo hiểm xã hội', group: 'deduction' },
  advance: { name: 'Tạm ứng', group: 'deduction' },
  final: { name: 'Thực lĩnh', group: 'final' },
};

/**
 * The amounts agree with each other: 7,800,000 / 26 × 25.5 = 7,650,000, and 7,650,000 + 365,625 +
 * 750,000 + 500,000 − 624,000 = 8,641,625. If one changes, `final` has to follow.
 */
const salaryOf = ({ id, name }: Member) => ({
  identification: String(id).padStart(6, '0'),
  full_name: name,
  standard_days: 26,
  worked_days: '25.5',
  overtime_hours: '6.50',
  basic_salary: 7_800_000,
  worked_salary: 7_650_000,
  overtime_pay: '365625',
  lunch: 750_000,
  sales_bonus: 500_000,
  social_insurance: -624_000,
  advance: null,
  final: 8_641_625,
  /** Not part of the form, so no column shows it. */
  formula_version: 3,
});

const read = ({ company, member }: MemberCall, id: unknown) => {
  // Compares as text, so an id matches whether it arrives as a number or a string. Only the
  // member's own payslips are candidates.
  const payroll = payrollsOf(company).find(one => `${payslipId(one, member)}` === `${id}`);
  if (!payroll) return;
  const last = confirmationsOf(company).find(({ payslip }) => `${payslip}` === `${id}`);
  return {
    id: payroll,
    name: nameOf(payroll),
    salary: salaryOf(member),
    payroll_form_obj: { list_column: columns },
    is_confirm: isClosed(payroll) ? 1 : 0,
    is_employee_confirm: last?.is_employee_confirm ?? 0,
    confirm_date: last?.employee_confirm_date ?? null,
  };
};

/**
 * The list needs year and month: month 3 is padded to 03, and a missing month becomes 00, which
 * fits no payroll.
 */
export const routes: Routes = {
  'GET employee-payroll/list-employee-payroll': ({ company, member, query: { month = '', year } }) =>
    payrollsOf(company)
      .filter(payroll => `${payroll}` === `${year}${month.padStart(2, '0')}`)
      .map(payroll => ({
        id: payroll,
        name: nameOf(payroll),
        employee_payroll_id: payslipId(payroll, member),
      })),

  'GET employee-payroll/detail-employee-payroll': call => read(call, call.query.employee_payroll_id),

  'POST employee-payroll/employee-confirm-payroll': call => {
    const { id, is_employee_confirm } = call.body;
    // Refuses an unknown payslip as well, since `read` then gives undefined, which is not 0
    // either.
    if (read(call, id)?.is_confirm !== 0) throw new Refusal(400, 'Bảng lương đã được chốt.');
    confirmationsOf(call.company).unshift({
      payslip: Number(id),
      is_employee_confirm: Number(is_employee_confirm),
      employee_confirm_date: serverTime().format(DAY_TIME),
    });
  },

  'GET employee-payroll/list-history-confirm-payroll': ({ company, member, query }) =>
    confirmationsOf(company).filter(({ payslip }) => payslip === payslipId(query.payroll_id, member)),
};
