/*
 * Browser tests of signing in by phone number and code or by email and password, of logging out,
 * and of what happens when the network or a script fails on the way. enterNumber and enterPassword
 * fill the forms up to the point where the service answers, and each test goes on from there. Much
 * of the typing goes to whatever has the focus, so the focus checks before it are needed steps
 * too. Tests with two tabs rely on pages of one context sharing their storage.
 */
import type { Page } from '@playwright/test';
import { signIns } from '../../dev/service/signIns';
import { expect, test } from './fixtures';

const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click();

/** Makes the app start on the sign-in page, as it does after a first sign-in on the device. */
test.beforeEach(({ store }) => store({ IS_FIRST_TIME: '1' }));

/**
 * The sign-in page opens with the email form, which enterPassword fills at once, so a button has
 * to switch to the phone number first. Ends after the number is confirmed, with a code or a choice
 * of workplace to follow.
 */
async function enterNumber(page: Page, number: string) {
  await press(page, 'Phone number');
  await page.getByLabel('Phone number').fill(number);
  await press(page, 'Sign In');
  await press(page, 'Confirm');
}

/**
 * Email and password are two steps: the first Enter brings up the password field. The key goes to
 * the focused element, which is the field just filled.
 */
async function enterPassword(page: Page, email: string) {
  await page.getByLabel('Email').fill(email);
  await page.keyboard.press('Enter');
  await page.getByPlaceholder('Password').fill('Password1');
  await page.keyboard.press('Enter');
}

const codeField = (page: Page) => page.getByRole('textbox', { name: 'Enter the verification code' });

test('a phone number and a code open the home tabs, also after a reload', async ({ page }) => {
  await page.goto('/');
  await enterNumber(page, signIns.employee);
  // The code below is sent to the focused element without naming the field, so the focus has to be
  // there first.
  await expect(codeField(page)).toBeFocused();
  await expect(codeField(page)).toHaveAttribute('autocomplete', 'one-time-code');
  // insertText fires an input event without key presses, much like a code that the device fills
  // in. No button follows, so the fifth digit has to send the code.
  await page.keyboard.insertText('12345');
  await expect(page.getByText('Nguyễn Minh An')).toBeVisible();
  await page.reload();
  await expect(page.getByText('Nguyễn Minh An')).toBeVisible();
});

test('one of several workplaces can be chosen, and a wrong code can be corrected', async ({ page }) => {
  await page.goto('/');
  await enterNumber(page, signIns.twoWorkplaces);
  await press(page, /Tiệm bánh Hạt Dẻ/);
  await expect(codeField(page)).toBeFocused();
  await page.keyboard.type('11111');
  await page.getByRole('alertdialog', { name: 'This code is not correct.' }).getByRole('button').click();
  // Typed without a click on the field or any deleting: closing the message must give the focus
  // back and leave no wrong digits behind.
  await page.keyboard.type('12345');
  await expect(page.getByText('· Tiệm bánh Hạt Dẻ')).toBeVisible();
  await page.getByRole('tab', { name: 'More' }).click();
  await press(page, 'Switch Workplace');
  // The workplace in use is listed but can't be chosen again.
  await expect(page.getByRole('button', { name: /Tiệm bánh Hạt Dẻ/ })).toBeDisabled();
});

test('a password signs in, and after a logout somebody else can', async ({ page }) => {
  await page.goto('/');
  await enterPassword(page, 'user2@example.com');
  await expect(page.getByText('Trần Thu Bình')).toBeVisible();
  await page.getByRole('tab', { name: 'More' }).click();
  await press(page, 'Log out');
  await press(page, 'Agree');
  await enterPassword(page, 'user1@example.com');
  await expect(page.getByText('Nguyễn Minh An')).toBeVisible();
  await expect(page.getByText('Trần Thu Bình')).toBeHidden();
});

test('nothing typed is lost without a network, and the sign-in goes on after it', async ({
  page,
  context,
}) => {
  await page.goto('/');
  const noNetwork = page.getByText(/The internet connection is too slow/);
  await context.setOffline(true);
  await enterNumber(page, signIns.employee);
  await expect(noNetwork).toBeVisible();
  await expect(page.getByLabel('Phone number')).toHaveValue(signIns.employee);
  await context.setOffline(false);
  // The number is still in its field, so pressing the two buttons again is enough.
  await press(page, 'Sign In');
  await press(page, 'Confirm');

  await expect(codeField(page)).toBeFocused();
  await expect(noNetwork).toBeHidden();
  await context.setOffline(true);
  // The last digit sends the code by itself, which fails here. The digits must stay in the field.
  await page.keyboard.type('12345');
  await expect(noNetwork).toBeVisible();
  await expect(codeField(page)).toHaveValue('12345');
  await context.setOffline(false);
  // Nothing more is typed that could send the code, so the button has to do it.
  await press(page, 'Verify');
  await expect(page.getByText('Nguyễn Minh An')).toBeVisible();
});

test('two tabs share one session: when one signs out and in again, so does the other', async ({
  page,
  context,
  signIn,
}) => {
  await signIn('manager');
  await page.goto('/');
  // A page of the same context shares cookies and localStorage with the first, as two tabs of one
  // browser do.
  const second = await context.newPage();
  await second.goto('/');
  await expect(second.getByText('Trần Thu Bình')).toBeVisible();

  await page.getByRole('tab', { name: 'More' }).click();
  await press(page, 'Log out');
  await expect(page.getByText(/Your other tabs are logged out too/)).toBeVisible();
  await press(page, 'Agree');
  // Nobody touches the second tab: it has to follow the logout, and later the new sign-in, by
  // itself.
  await expect(second.getByLabel('Email')).toBeVisible();
  await enterPassword(page, 'user1@example.com');
  await expect(page.getByText('Nguyễn Minh An')).toBeVisible();
  await expect(second.getByText('Nguyễn Minh An')).toBeVisible();
});

test('two tabs that sign in different people at once end with the same one', async ({ page, context }) => {
  const tabs = [page, await context.newPage()];
  // The index picks the person: 0 gives user1 and 1 gives user2. The last Enter is held back in
  // both tabs, so that they can be sent together below.
  for (const [at, tab] of tabs.entries()) {
    await tab.goto('/');
    await tab.getByLabel('Email').fill(`user${at + 1}@example.com`);
    await tab.keyboard.press('Enter');
    await tab.getByPlaceholder('Password').fill('Password1');
  }
  await Promise.all(tabs.map(tab => tab.keyboard.press('Enter')));
  // Reads both tabs anew at each call, which the retries below depend on.
  const names = () =>
    Promise.all(tabs.map(tab => tab.getByText(/Nguyễn Minh An|Trần Thu Bình/).textContent()));
  // The tabs may differ for a moment. A set of size 1 means both show the same name, and either
  // person may be the one who stays.
  await expect(async () => expect(new Set(await names()).size).toBe(1)).toPass();
});

test('home tabs that could not be loaded open at the first retry', async ({ page }) => {
  const scripts = /\/_expo\/static\/js\//;
  await page.goto('/');
  await enterNumber(page, signIns.employee);
  await expect(codeField(page)).toBeFocused();
  // Blocked only now, because the sign-in page needs its own scripts. What the home tabs load
  // after the code is then bound to fail.
  await page.route(scripts, route => route.abort());
  await page.keyboard.type('12345');
  await expect(page.getByText('No Connectivity')).toBeVisible();
  await page.unroute(scripts);
  // The tab also tries again by itself when it is first drawn. If that comes only now, there is no button.
  const retry = page.getByRole('button', { name: 'Retry' });
  // A missing button is accepted here. Whether the tabs have opened is decided by the name below.
  await retry.click({ timeout: 3000 }).catch(() => {});
  await expect(page.getByText('Nguyễn Minh An')).toBeVisible();
});
