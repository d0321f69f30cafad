import { act, screen, waitFor } from '@testing-library/react-native';
import { dayjs } from '@/services/dates/dayjs';
import { gotoRoute } from '@/services/navigation';
import { prepareApp } from '../../../../tests/prepareApp';
import { press } from '../../../../tests/press';
import { toSalaryGroups } from './salaryGroups';

const CONFIRM = 'POST employee-payroll/employee-confirm-payroll';
const { service, start } = prepareApp('SALARY_TABLE_LIST', 'VIEW_TEMPORARY_SALARY');

async function openPayslip(monthsBack: number) {
  await start();
  act(() => gotoRoute('SALARY_TABLE_LIST'));
  for (let back = 0; back < monthsBack; back++) await press('Previous month');
  const month = dayjs().startOf('month').subtract(monthsBack, 'month').format('M/YYYY');
  await press(`Phiếu lương tháng ${month}`);
}
const countSent = async () => (await service.calls(CONFIRM)).length;

test('a confirmation whose answer is lost shows once, and can be withdrawn', async () => {
  await openPayslip(1);
  await service.next(CONFIRM, { lose: 'reply' });
  await press('Confirm');
  await press('Yes');
  await screen.findByText(/^Confirmed at/);
  await screen.findByText('Salary confirmed successfully');
  await service.next(CONFIRM, { lose: 'reply' });
  await service.next('GET employee-payroll/detail-employee-payroll', { lose: 'request', times: 2 });
  await press('Withdraw confirmation');
  // Whoever was told to try again would confirm it.
  await screen.findByText(/not known whether this has been done/);
  await press('OK');
  await waitFor(() => expect(screen.queryByText(/^Confirmed at/)).not.toBeOnTheScreen());
  await press('Retry');
  await screen.findByRole('button', { name: 'Confirm' });
  expect(await countSent()).toBe(2);
});

test('nobody confirms a salary that has changed since they have read it, but for what no line shows', async () => {
  const payroll_form_obj = { list_column: { final: { name: 'Thực lĩnh', group: 'final' } } };
  const change = (salary: object) =>
    service.next('GET employee-payroll/detail-employee-payroll', {
      body: { data: { id: 1, name: 'Phiếu lương', salary, payroll_form_obj } },
      // The page loads again after a refusal.
      times: 2,
    });
  await openPayslip(1);
  await screen.findByRole('button', { name: 'Confirm' });
  await change({ final: 7_000_000, version: 1 });
  await press('Confirm');
  await press('Yes');
  await screen.findByText(/has just been changed/);
  expect(await countSent()).toBe(0);
  await press('OK');
  await screen.findByText('7,000,000');
  await change({ final: 7_000_000, version: 2 });
  await press('Confirm');
  await press('Yes');
  await waitFor(async () => expect(await countSent()).toBe(1));
});

test('a payslip that was confirmed on another phone keeps that day, and isn’t confirmed twice', async () => {
  const read = (confirmed: object) =>
    service.next('GET employee-payroll/detail-employee-payroll', {
      body: { data: { id: 1, salary: { final: 1 }, payroll_form_obj, ...confirmed } },
    });
  const payroll_form_obj = { list_column: { final: { name: 'Thực lĩnh', group: 'final' } } };
  await read({ is_employee_confirm: 0 });
  await openPayslip(1);
  await press('Confirm');
  await read({ is_employee_confirm: 1, confirm_date: '2026-12-30 08:00:00' });
  await press('Yes');
  await screen.findByText('Confirmed at 30/12/2026');
  expect(await countSent()).toBe(0);
});

test('a payroll that the company has closed can’t be changed', async () => {
  await openPayslip(2);
  await press('Withdraw confirmation');
  await waitFor(() => expect(screen.getByText('This payroll has already been closed')).toBeOnTheScreen());
  expect(await countSent()).toBe(0);
});

test('an answer without a payslip leaves an empty page', async () => {
  await service.next('GET employee-payroll/detail-employee-payroll', { body: { error_code: 0, data: '' } });
  await openPayslip(1);
  await screen.findByText('This page has no data');
});

test('numbers are written as such, with the decimals they have, and other values as they are', () => {
  const [basic, money] = [{ group: 'basic_info' }, { group: 'income' }];
  const columns = {
    code: basic,
    day: money,
    rate: money,
    sum: money,
    card: money,
    less: money,
    none: money,
    empty: money,
  };
  const groups = toSalaryGroups({
    salary: {
      code: '0123',
      day: '0123',
      rate: '12.50',
      sum: 1500000.5,
      card: '9704150123456789',
      less: '-7',
      empty: '',
      other: 1,
    },
    payroll_form_obj: {
      list_column: Object.fromEntries(
        Object.entries(columns).map(([key, column]) => [key, { name: key, ...column }]),
      ),
    },
  });
  expect(groups.map(lines => lines.map(({ value }) => value))).toEqual([
    ['0123'],
    ['123', '12.50', '1,500,000.5', '9704150123456789', '-7', '0'],
  ]);
});

test('a sum that was computed with fractions shows without their error, and a long number with each digit', () => {
  const salary = {
    card: 9_004_150_123_456_789,
    seniority: 6_500_000 * 1.15,
    left: 0.1 + 0.2 - 0.3,
    rate: 2 / 3,
  };
  const list_column = Object.fromEntries(
    Object.keys(salary).map(name => [name, { name, group: name === 'card' ? 'basic_info' : 'income' }]),
  );
  const groups = toSalaryGroups({ salary, payroll_form_obj: { list_column } });
  expect(groups.map(lines => lines.map(({ value }) => value))).toEqual([
    ['9004150123456789'],
    ['7,475,000', '0', '0.666666666666667'],
  ]);
});
