import type { Page } from '@playwright/test';
import { signIns } from '../../dev/service/signIns';
import { expect, test } from './fixtures';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click();

/** The sign-in page of somebody who has been here before. */
test.beforeEach(({ store }) => store({ IS_FIRST_TIME: '1' }));

async function enterNumber(page: Page, number: string) {
  await press(page, 'Phone number');
  await page.getByLabel('Phone number').fill(number);
  await press(page, 'Sign In');
  await press(page, 'Confirm');
}

async function enterPassword(page: Page, email: string) {
  await page.getByLabel('Email').fill(email);
  await page.keyboard.press('Enter');
  await page.getByPlaceholder('Password').fill('Password1');
  await page.keyboard.press('Enter');
}

const codeField = (page: Page) => page.getByLabel('Enter the verification code');

test('a number and a code from a message lead to the home tabs, for good', async ({ page }) => {
  await page.goto('/');
  await enterNumber(page, signIns.employee);
  await expect(codeField(page)).toBeFocused();
  await expect(codeField(page)).toHaveAttribute('autocomplete', 'one-time-code');
  await page.keyboard.insertText('12345');
  await expect(page.getByText('Nguyễn Minh An')).toBeVisible();
  await page.reload();
  await expect(page.getByText('Nguyễn Minh An')).toBeVisible();
});

test('one of several workplaces is chosen, and a wrong code gives way to the right one', async ({ page }) => {
  await page.goto('/');
  await enterNumber(page, signIns.twoWorkplaces);
  await press(page, /Tiệm bánh Hạt Dẻ/);
  await expect(codeField(page)).toBeFocused();
  await page.keyboard.type('11111');
  await page.getByRole('alertdialog', { name: 'This code is not correct.' }).getByRole('button').click();
  await page.keyboard.type('12345');
  await page.getByRole('tab', { name: 'More' }).click();
  await press(page, 'Switch Workplace');
  await expect(page.getByRole('button', { name: /Tiệm bánh Hạt Dẻ/ })).toBeDisabled();
});

test('a password opens the session, and a logout leaves it to somebody else', async ({ page }) => {
  await page.goto('/');
  await enterPassword(page, 'user2@example.com');
  await expect(page.getByText('Trần Thu Bình')).toBeVisible();
  await page.getByRole('tab', { name: 'More' }).click();
  await press(page, 'Log out');
  await press(page, 'AGREE');
  await enterPassword(page, 'user1@example.com');
  await expect(page.getByText('Nguyễn Minh An')).toBeVisible();
  await expect(page.getByText('Trần Thu Bình')).toBeHidden();
});

test('without a network nothing typed is lost, and the way goes on', async ({ page, context }) => {
  await page.goto('/');
  const noNetwork = page.getByText(/The internet connection is too slow/);
  await context.setOffline(true);
  await enterNumber(page, signIns.employee);
  await expect(noNetwork).toBeVisible();
  await expect(page.getByLabel('Phone number')).toHaveValue(signIns.employee);
  await context.setOffline(false);
  await press(page, 'Sign In');
  await press(page, 'Confirm');

  await expect(codeField(page)).toBeFocused();
  await expect(noNetwork).toBeHidden();
  await context.setOffline(true);
  await page.keyboard.type('12345');
  await expect(noNetwork).toBeVisible();
  await expect(codeField(page)).toHaveValue('12345');
  await context.setOffline(false);
  await press(page, 'Verify');
  await expect(page.getByText('Nguyễn Minh An')).toBeVisible();
});

test('two tabs share one session: the second follows the first into another one', async ({
  page,
  context,
  signIn,
}) => {
  await signIn('manager');
  await page.goto('/');
  const second = await context.newPage();
  await second.goto('/');
  await expect(second.getByText('Trần Thu Bình')).toBeVisible();

  await page.getByRole('tab', { name: 'More' }).click();
  await press(page, 'Log out');
  await press(page, 'AGREE');
  await expect(second.getByLabel('Email')).toBeVisible();
  await enterPassword(page, 'user1@example.com');
  await expect(page.getByText('Nguyễn Minh An')).toBeVisible();
  await expect(second.getByText('Nguyễn Minh An')).toBeVisible();
});

test('home that was lost with the network opens at the first try after it', async ({ page }) => {
  const scripts = /\/_expo\/static\/js\//;
  await page.goto('/');
  await enterNumber(page, signIns.employee);
  await expect(codeField(page)).toBeFocused();
  await page.route(scripts, route => route.abort());
  await page.keyboard.type('12345');
  await expect(page.getByText('No Connectivity')).toBeVisible();
  await page.unroute(scripts);
  await press(page, 'Retry');
  await expect(page.getByText('Nguyễn Minh An')).toBeVisible();
});
