import { act, fireEvent, screen } from '@testing-library/react-native';
import { gotoRoute } from '@/services/navigation';
import { prepareApp } from '../../../../tests/prepareApp';
import { press } from '../../../../tests/press';
import { openedScreen } from '../../../../tests/startApp';
import type { SalaryLoanSupplier } from '../props';
import { findProblem } from './findProblem';
import { readKnown, toLoanForm } from './identityData';

const MAKE = 'POST salary-loan/make-loan';
const ACCEPT = 'POST salary-loan/update-agreement';
const LIST = 'GET salary-loan/loan-list';
const { service, start } = prepareApp(
  'SALARY_ADVANCE_INFORMATION',
  'MONEY_ADVANCE_SCREEN',
  'CUSTOM_CONFIRM_MODAL',
);
const countSent = async () => (await service.calls(MAKE)).length;

async function fillIn() {
  await press(/^Quỹ Bình Minh/, 'radio');
  fireEvent.changeText(await screen.findByLabelText('Amount'), '9,000,000');
  fireEvent(screen.getByDisplayValue('3,000,000'), 'submitEditing');
}

async function askForAmount() {
  await start();
  act(() => gotoRoute('SALARY_ADVANCE_INFORMATION'));
  await press('Continue');
  await press(/^I have read/, 'checkbox');
  await press('Next');
  expect(screen.getByText(/^Please read and accept/)).toBeOnTheScreen();
  await press(/^I have read/, 'checkbox');
  await press('Next');
  await fillIn();
}

/** Up to the dialog with the supplier's terms, of a supplier that already knows the user. */
async function askForLoan() {
  await askForAmount();
  await press('Agree');
}

test('terms whose acceptance the service has missed are told to it again, without asking the user twice', async () => {
  await askForLoan();
  await service.next(ACCEPT, { status: 500 });
  await service.next(MAKE, { body: { error_code: 1, message: 'Accept the terms first' } });
  await press('Next');
  await screen.findByText('Accept the terms first');
  await press('OK');
  await press('Next');
  await press('Agree');
  await screen.findByText(/^Salary advance information has been recorded/);
  // The first ones were the general terms.
  expect(await service.calls(ACCEPT)).toHaveLength(3);
});

test('hours that don’t come out even are written with two decimals', async () => {
  await service.next('GET salary-loan/get-worked-days-count', {
    body: { data: { frequency: 'by_shift', worked_count: 397 / 3, standard_working_count: 208 } },
  });
  await start();
  act(() => gotoRoute('SALARY_ADVANCE_INFORMATION'));
  expect(await screen.findByText('132.33/208')).toBeOnTheScreen();
});

test('a fee that the supplier doesn’t tell can’t be agreed to', async () => {
  await service.next('GET integration/sunrise/getFee', { body: { error_code: 0, data: { fee: '' } } });
  await askForAmount();
  await screen.findByText(/please try again/);
  expect(screen.queryByText('Agree')).toBeNull();
});

test('a sum that is pasted with its decimals stays that sum, and is not gone without a question', async () => {
  await askForAmount();
  await press('Skip');
  fireEvent.changeText(screen.getByLabelText('Amount'), '');
  fireEvent.changeText(screen.getByLabelText('Amount'), '500,000.00');
  await press('Next');
  await screen.findByText(/^Your salary advance: 500,000\s₫/);
  await press('Skip');
  await press('Back');
  await screen.findByText('Discard changes?');
});

test('a loan whose answer is lost is made once, and the person knows of it', async () => {
  await askForLoan();
  await service.next(MAKE, { lose: 'reply' });
  await press('Next');
  await screen.findByText(/^Salary advance information has been recorded/);
  await press('OK');
  expect(openedScreen().name).toBe('SALARY_ADVANCE_INFORMATION');
  expect(await screen.findAllByRole('button', { name: /^Ứng lương 3,000,000/ })).toHaveLength(1);
  expect(await countSent()).toBe(1);
});

test('a loan of which nobody knows is not sent again before the user has been asked', async () => {
  await askForLoan();
  await service.next(MAKE, { lose: 'reply' });
  await service.next(LIST, { delay: 1 });
  await service.next(LIST, { delay: 1 });
  // By this form after the loss, by the home screen below it, and by the form opened anew.
  await service.next(LIST, { lose: 'request', times: 3 });
  await press('Next');
  await screen.findByText(/^No clear response was received/);
  await press('OK');
  // The form is left and filled in anew.
  act(() => gotoRoute('pop'));
  await press('Continue');
  await press('Retry');
  await fillIn();
  await service.next(LIST, { lose: 'request' });
  await press('Agree');
  // It stands: nobody may call it "not sent".
  await screen.findByText(/^No clear response was received/);
  await press('OK');
  await press('Next');
  await press('Agree');
  await screen.findByText(/^Salary advance information has been recorded/);
  expect(await countSent()).toBe(1);
});

test('a loan taken out elsewhere while the form was open is told before a second one is sent', async () => {
  await askForLoan();
  await service.next(LIST, {
    body: { error_code: 0, data: { items: [{ id: 999_999, name: 'Ứng lương', amount: 500_000 }] } },
  });
  await press('Next');
  await screen.findByText(/^This has already been added: Ứng lương 500,000/);
  await press('Cancel');
  expect(await countSent()).toBe(0);
});

test('after an empty answer, people can only look again, and no other loan is sent', async () => {
  await askForLoan();
  await service.next(MAKE, { body: {} });
  await press('Next');
  await screen.findByText(/may still be processed/);
  await press('Look again');
  await press('Close');
  expect(await countSent()).toBe(1);
});

const supplier: SalaryLoanSupplier = { key: 'a', name: 'A', min_amount: 200_000, max_amount: 900_000 };
test.each([
  [undefined, '500000', 'Please select supplier'],
  [{ ...supplier, is_error: 1, error_message: 'Đang bảo trì' }, '500000', 'Đang bảo trì'],
  [supplier, '0', 'Please enter money amount'],
  [supplier, '500500', 'The advance amount must be a multiple of 1000'],
  [supplier, '100000', 'Minimum amount is: 200000'],
  [supplier, '1000000', 'Maximum amount is: 900000'],
  [{ ...supplier, max_amount: undefined }, '500000', 'Maximum amount is: 0'],
  [supplier, '900000', undefined],
])('%#: an amount that can’t be lent is not quoted', (asked, amount, problem) => {
  expect(findProblem(asked, amount)).toBe(problem);
});

test('identity data are sent as the supplier needs them, and no date that isn’t one', () => {
  const known = readKnown({
    name: 'Lê Bảo',
    phone: '+84901000002',
    birthday: '1990-03-05 00:00:00',
    identify: { identify_card: '079', identify_date: 'unknown' },
  });
  expect(known).toMatchObject({ phone: '0901000002', birthday: '1990-03-05', issued: '' });
  const photo = { uri: 'file:///a.jpeg', name: 'a.jpeg', type: 'image/jpeg' };
  const form = toLoanForm({ supplier: { ...supplier, key: '' }, amount: '500000' }, known, {
    portrait: photo,
    front: photo,
    back: photo,
  });
  expect(form.get('supplier_key')).toBe('interloan');
  expect(form.parts.slice(-3).map(([name]) => name)).toEqual([
    'portrait_picture',
    'front_id_card_picture',
    'back_id_card_picture',
  ]);
});
