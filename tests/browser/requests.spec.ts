/*
 * Browser tests of the request list: an employee creates and withdraws a claim, a manager approves
 * many requests and denies one, and a lost page of the list is fetched again. Each test opens the
 * list from the home page through the 'Requests' button. What the manager decided is checked in
 * the calls that the service recorded, the rest on the page.
 */
import { expect, expectAbove, press, test } from './fixtures';

test('an employee claims costs with a receipt, follows them in the list, and withdraws them', async ({
  page,
  signIn,
}) => {
  await signIn('employee');
  await page.goto('/');
  await press(page, /^Requests/);
  await press(page, 'New request');
  await page.getByRole('radio', { name: 'Thanh toán chi phí' }).click();
  await page.getByLabel('Cost type').fill('Taxi');
  await page.getByLabel('Amount').fill('180000');
  await press(page, 'Add: Documents');
  // Listening starts before the press, since the event may fire before the click has returned. It
  // is awaited only afterwards, as waiting here would block the press that causes it.
  const chooser = page.waitForEvent('filechooser');
  await press(page, 'Documents');
  const receipt = { name: 'hóa đơn.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') };
  await (await chooser).setFiles(receipt);
  await expect(page.getByText('hóa đơn.pdf')).toBeVisible();
  await press(page, 'Send');

  // The list joins cost type and amount and groups the digits: 'Taxi' and 180000 become 'Taxi
  // (180,000)'.
  await page.getByText('Taxi (180,000)').click();
  await expect(page.getByText('hóa đơn.pdf')).toBeVisible();
  // The employee who made the claim must not be offered to approve it.
  await expect(page.getByRole('button', { name: 'Approve' })).toHaveCount(0);
  await press(page, 'Delete');
  await press(page, 'Agree');
  await expect(page.getByRole('tab', { name: /^Chờ duyệt/ })).toBeVisible();
  await expect(page.getByText('Taxi (180,000)')).toHaveCount(0);
});

test('a manager clears the list: many at once, one with a reason', async ({ page, signIn, standIn }) => {
  await signIn('manager');
  await page.goto('/');
  await press(page, /^Requests/);
  // The number is part of the tab's name, so this locator stops matching as soon as the count is
  // no longer 54. That is how the approval is noticed below.
  const all = page.getByRole('tab', { name: 'Chờ duyệt, 54' });
  await expect(all).toBeVisible();
  await press(page, 'Select');
  await press(page, 'Select All');
  await press(page, /^Approve \(/);
  await press(page, 'Approve');
  await press(page, 'Approve');
  // Some approvals are refused, and the list still has to reflect those that went through.
  await expect(page.getByText('Error occurred on these Requests:')).toBeVisible();
  await press(page, 'OK');
  await expect(all).toHaveCount(0);
  await press(page, 'Cancel');

  await page
    .getByRole('button', { name: /Đổi ca làm/ })
    .first()
    .click();
  await press(page, 'More');
  await press(page, 'Deny request');
  await page.getByPlaceholder('Type a reason').fill('Thiếu chứng từ');
  await press(page, 'Deny');
  await expectAbove(
    page.getByText('The request has been denied'),
    page.getByRole('button', { name: 'New request' }),
  );
  await expect(page.getByRole('tab', { name: /^Chờ duyệt/ })).toBeVisible();
  // Keeps the calls with 'confirm' in their name and turns the field pairs of each into an object.
  const decisions = (await standIn.calls()).flatMap(({ call, fields }) =>
    /confirm/.test(call) ? [Object.fromEntries(fields)] : [],
  );
  // One call carried the whole selection and the other one the denial, so the approvals were not
  // sent one by one.
  expect(decisions).toHaveLength(2);
  expect(decisions[1]).toMatchObject({ confirm_reason: 'Thiếu chứng từ' });
});

test('a list whose next page got lost goes on after "Retry", which nothing covers', async ({
  page,
  signIn,
  standIn,
}) => {
  await signIn('manager');
  await page.goto('/');
  await press(page, /^Requests/);
  await expect(page.getByRole('button', { name: / Pending / }).first()).toBeVisible();
  // Set only after the first page has shown, or that page would be lost and not the next one.
  await standIn.next('GET request/list-request', { lose: 'request' });
  const retry = page.getByRole('button', { name: 'Retry' });
  // The wheel scrolls what lies under the mouse, so the pointer has to be over the list first.
  await page.mouse.move(200, 500);
  // One turn may come too early or not reach the end, so scrolling goes on until the failed page
  // shows its button.
  await expect(async () => {
    await page.mouse.wheel(0, 4000);
    await expect(retry).toBeVisible({ timeout: 500 });
  }).toPass();
  // Playwright clicks only where the button itself would receive the event. Something lying over
  // it would make this time out.
  await retry.click({ timeout: 5000 });
  await expect(retry).toHaveCount(0);
});
