/*
 * Drives the app in a browser through a password reset, a new profile picture and the PIN lock.
 * Each test puts its state into storage first, with `store` or `signIn`, and opens `/` only then,
 * because the values must be there when the app starts. From there on it works by the names of
 * buttons and fields. The lock test also takes over the page's clock, so that minutes without
 * input pass at once.
 */
import type { Page } from '@playwright/test';
import { digest } from '../digest';
import { expect, test } from './fixtures';

/**
 * A click needs exactly one match. Screens below the open one stay in the page, so their hidden
 * buttons are filtered out first.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).click();

test('a forgotten password is replaced on a page that only the code opens', async ({ page, store }) => {
  await store({ IS_FIRST_TIME: '1' });
  await page.goto('/');
  await page.getByLabel('Email').fill('user1@example.com');
  await page.keyboard.press('Enter');
  await press(page, 'Forgot your password?');
  await press(page, /^Verify your email/);
  await page.getByRole('textbox', { name: 'Enter the verification code' }).fill('12345');

  // The wait begins before the press, since a tab that opens sooner would be missed.
  const opening = page.waitForEvent('popup');
  await press(page, 'Open the page for a new password');
  const tab = await opening;
  await tab.getByLabel('New password').fill('Mưa rào 12');
  await tab.getByRole('button', { name: 'Save' }).click();
  await expect(tab.getByText('Your password has been changed.')).toBeVisible();
  await tab.close();

  await press(page, 'Back');
  await page.getByPlaceholder('Password').fill('Mưa rào 12');
  await page.keyboard.press('Enter');
  await expect(page.getByText('Nguyễn Minh An')).toBeVisible();
});

test('a new profile picture shows wherever its person does', async ({ page, signIn }) => {
  await signIn('manager');
  await page.goto('/');
  await page.getByRole('tab', { name: 'More' }).click();
  const picture = page.locator('img').filter({ visible: true });
  await expect(picture).toHaveCount(0);
  await press(page, 'Edit');
  const choosing = page.waitForEvent('filechooser');
  await press(page, 'Profile picture');
  await press(page, 'Select Profile Picture');
  await (await choosing).setFiles('src/assets/app/icon.png');
  await expect(picture).toBeVisible();
  await press(page, 'Back');
  await expect(picture).toBeVisible();
});

test('the lock spares people who read, and lets nobody out who has only missed a key', async ({
  page,
  signIn,
  store,
}) => {
  await page.setViewportSize({ width: 360, height: 572 });
  await page.clock.install();
  await signIn('employee');
  // The stored value is the salt, a space and the digest of salt and PIN joined, so typing 2580
  // unlocks.
  await store({ IS_LOCK_SCREEN: 'true', LOCKSCREEN_PASS: `salt ${await digest('salt2580')}` });
  await page.goto('/');
  const locked = page.getByText('Please enter your PIN to unlock');
  const beside = page.getByRole('button', { name: 'Forgot your PIN? Log out' });
  await expect(locked).toBeVisible();
  const { x, y, width, height } = (await beside.boundingBox()) ?? { x: 0, y: 0, width: 0, height: 0 };
  // Two quick taps must leave the button in place and ask nothing; only the separate tap after
  // them brings up the question.
  for (let tap = 0; tap < 2; tap++) await page.touchscreen.tap(x + width / 2, y + height / 2);
  await expect(beside).toBeVisible();
  await beside.tap();
  await expect(page.getByText('Are you sure you want to log out?')).toBeVisible();

  await page.keyboard.type('2580');
  await expect(locked).toBeHidden();
  const name = page.getByText('Nguyễn Minh An');
  await name.hover();
  // Scrolling has to count as use: 50 and 50 seconds make 100 since the hover, but only 50 since
  // the wheel. The last step makes that 110 without input, and the lock returns.
  await page.clock.fastForward(50_000);
  await page.mouse.wheel(0, 400);
  await expect(name).not.toBeInViewport();
  await page.clock.fastForward(50_000);
  await expect(locked).toBeHidden();
  await page.clock.fastForward(60_000);
  await expect(locked).toBeVisible();
});
