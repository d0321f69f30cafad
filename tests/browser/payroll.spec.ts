/*
 * Browser tests of pay: confirming a payslip, asking for a salary advance, and typing a KPI score.
 * They walk through the pages by the names of buttons and fields, as the employee or the manager.
 * The advance test also makes two calls fail on the way and then counts what the service received,
 * as the page alone can't show whether a loan was requested twice.
 */
import { findChromium } from '../../dev/chromium.mjs';
import { expect, press, test } from './fixtures';

test.use({
  permissions: ['camera'],
  launchOptions: { executablePath: findChromium(), args: ['--use-fake-device-for-media-stream'] },
});

test('an employee confirms a payslip, and finds that in its history', async ({ page, signIn }) => {
  await signIn('employee');
  await page.goto('/');
  await page.getByRole('tab', { name: 'More' }).click();
  await press(page, 'Payslip');
  await press(page, 'Previous month');
  await press(page, /^Phiếu lương tháng/);
  await press(page, 'Confirm');
  await press(page, 'Yes');
  await expect(page.getByText(/^Confirmed at/)).toBeVisible();
  await press(page, 'Payslip confirmations');
  // Counts visible matches only, so a copy of the text in a hidden part of the document doesn't
  // disturb the result.
  await expect(page.getByText('Confirmed', { exact: true }).filter({ visible: true })).toHaveCount(1);
});

test('an advance with identity photos ends as one loan in the history', async ({ page, signIn, standIn }) => {
  await signIn('employee');
  await page.goto('/');
  await press(page, 'Salary advance');
  await press(page, 'Continue');
  await press(page, 'Next');
  await page.getByRole('radio', { name: /^Công ty Tài chính/ }).click();
  await page.getByLabel('Amount').fill('1500000');
  await press(page, 'Next');
  await press(page, 'Agree');
  // The service learns of the accepted terms with the loan only.
  await standIn.next('POST salary-loan/update-agreement', { lose: 'request' });
  // The call that reports the accepted terms gets lost here, and the form still has to open.
  await press(page, 'Next');

  // Confirming the untouched form first shows that empty fields are reported and nothing is sent
  // yet.
  await press(page, 'Confirm');
  await expect(page.getByText('Please fill this in').first()).toBeVisible();
  for (const label of ['Current address', 'ID Card', 'Place of issue', 'Account No', 'Bank account name'])
    await page.getByLabel(label).fill('079001');
  // No day is picked: 'Done' accepts the date that the picker offers.
  for (const date of [/^Birthday/, /^Date of issue/]) {
    await press(page, date);
    await press(page, /^Done$/i);
  }
  await press(page, /^Banking/);
  // The search has to ignore diacritics, as 'dong do' must find 'Đông Đô'.
  await page.getByPlaceholder('Search').fill('dong do');
  await press(page, 'Ngân hàng Đông Đô');
  for (const photo of ['Take a portrait photo', 'Front', 'Back']) {
    // Names such as 'Back' may also belong to a navigation button, so the match is exact and the
    // last visible one is taken.
    await page.getByRole('button', { name: photo, exact: true }).filter({ visible: true }).last().click();
    await press(page, 'Got it');
    await press(page, 'Take a photo');
  }
  // Here the request arrives and only the answer is lost, so the app can't know from it whether
  // the loan exists. Sending it again would risk a second loan.
  await standIn.next('POST salary-loan/make-loan', { lose: 'reply' });
  await press(page, 'Confirm');
  await press(page, 'OK');
  // first() accepts several matching loans, so it is the count of calls below that proves there
  // was just one request.
  await expect(page.getByRole('button', { name: /^Ứng lương 1,500,000/ }).first()).toBeVisible();
  const made = await standIn.calls('POST salary-loan/make-loan');
  expect(made).toHaveLength(1);
});

test('a score that is reached by the tab key is replaced by what is typed', async ({ page, signIn }) => {
  await signIn('manager');
  await page.goto('/');
  await page.getByRole('tab', { name: 'More' }).click();
  await press(page, 'KPI');
  await press(page, 'Scoring list');
  await press(page, /^Doanh số và phục vụ/);
  const score = page.getByLabel(/^Doanh thu/).first();
  await expect(score).toHaveValue('12,500.5');
  // Leaving the field and coming back with Tab makes the focus arrive by keyboard. If that didn't
  // select the old value, '77' would be added to '12,500.5' and not replace it.
  await score.press('Shift+Tab');
  await page.keyboard.press('Tab');
  await page.keyboard.type('77');
  await expect(score).toHaveValue('77');
});
