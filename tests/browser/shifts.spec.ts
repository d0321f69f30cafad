/*
 * Browser tests of shift planning and the company calendar. In the first test one page changes
 * hands from manager to employee and back with startAs, while the published shift stays on the
 * service and links the three parts. The second goes from a month to a day and checks that going
 * back keeps the month.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

/**
 * Names match in part and several buttons may fit, also in hidden pages, so the last visible one
 * is pressed. 'Publish', for instance, fits 'Publish 1 shifts' as well as the button that
 * confirms.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).last().click();

test('an open shift that a manager publishes is taken by an employee, whose name the manager then finds', async ({
  page,
  startAs,
}) => {
  await startAs('manager');
  await page.getByRole('tab', { name: 'More' }).click();
  await press(page, 'Manage Settings');
  await press(page, 'Scheduling');
  await press(page, 'Next week');
  await page.getByRole('button', { name: 'Phục vụ' }).first().press('Enter');
  // Only days on which somebody is free have this button.
  await press(page, /^Add, \w+$/);
  await page.getByRole('radio', { name: 'Open shift' }).click();
  // With a single place, the one employee who registers below fills the shift.
  await page.getByLabel('Number of employees').fill('1');
  await press(page, /^Working shift/);
  await page.getByRole('radio', { name: 'Ca đêm' }).click();
  await page.getByRole('radio', { name: 'Manual' }).click();
  // Waits until the form shows a position before 'Done' is pressed.
  await expect(page.getByRole('button', { name: /^Position, / })).toBeVisible();
  await press(page, 'Done');
  await press(page, /^Publish \d shifts/);
  await press(page, 'Publish');
  // The exact name leaves 'Publish 1 shifts' out of the count. Waiting for the confirming button
  // to go keeps the change of user from cutting the publishing short.
  await expect(page.getByRole('button', { name: 'Publish', exact: true })).toHaveCount(0);

  await startAs('employee');
  await press(page, 'Register shift');
  await page.getByRole('tab', { name: 'Open shifts' }).click();
  await press(page, 'Next week');
  await press(page, /^Ca đêm/);
  await press(page, 'Shift request');
  await expect(page.getByText('Registered Successfully')).toBeVisible();

  await startAs('manager');
  await press(page, 'Scheduling');
  await press(page, /^Branch: /);
  await page.getByRole('radio', { name: 'Quận 1' }).click();
  // The manager has to move to the same week again, as the change of user starts the app anew.
  await press(page, 'Next week');
  await page.getByRole('tab', { name: /^Ca đêm/ }).click();
  await expect(page.getByText('Nguyễn Minh An')).toBeVisible();
});

test('the company calendar leads from a month to a day and back', async ({ page, startAs }) => {
  await startAs('employee');
  await page.getByRole('tab', { name: 'Calendar' }).click();
  await press(page, 'Type');
  await page.getByRole('radio', { name: 'Month' }).click();
  // Matches a word and four digits. The locator is looked up again at each use, so it still finds
  // the button after its text has changed to another month.
  const months = page.getByRole('button', { name: /^\w+ \d{4}$/ });
  await months.click();
  await page.getByRole('radio', { name: 'Oct' }).click();
  await press(page, /October 15/);
  await expect(page.getByText('Interviews').first()).toBeVisible();
  // Goes back through the browser's history. The month view must return to October and not to the
  // month it first opened with.
  await page.goBack();
  await expect(months).toHaveText(/^Oct/);
  await expect(page.getByRole('button', { name: /October 15/ })).toBeVisible();
});
