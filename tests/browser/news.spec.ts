/*
 * Follows news and notifications between a manager and an employee. The first test changes persons
 * three times in one page: a post is written, confirmed and commented on, and then its
 * confirmation is looked up, each step resting on what the service kept from the one before. The
 * second stays with one employee and marks and deletes a notification by mouse and keyboard,
 * reading the result from the number in the tab's name.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

/**
 * Takes the first visible match, so where a name occurs twice, the order on the page decides.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).first().click();

test('a post for two branches is confirmed and discussed by those who are told of it', async ({
  page,
  context,
  signIn,
}) => {
  const openCentreAs = async (who: 'manager' | 'employee') => {
    // The page of the person before would store their state again.
    await page.goto('about:blank');
    // Storage is emptied before the sign-in because `store` adds to what is already held.
    await context.setStorageState({ cookies: [], origins: [] });
    await signIn(who);
    await page.goto('/');
    await press(page, /^Notifications/);
  };
  await openCentreAs('manager');
  await page.getByRole('tab', { name: 'News' }).click();
  await press(page, 'Add');
  await page.getByLabel('Title').fill('Thực đơn mùa hè');
  await press(page, /^Category/);
  await page.getByRole('radio', { name: 'Khuyến mãi' }).click();
  await press(page, 'Advanced');
  await press(page, /^Branch/);
  await page.getByRole('checkbox', { name: 'Quận 1' }).click();
  await page.getByRole('checkbox', { name: 'Thủ Đức' }).click();
  await press(page, 'Save');
  await press(page, 'Add: Attachments');
  const choosing = page.waitForEvent('filechooser');
  await press(page, 'Documents');
  // The file exists only in memory; its name is what the reader has to find in the post later.
  const file = { name: 'Thực đơn.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') };
  await (await choosing).setFiles(file);
  await page.getByRole('switch', { name: /^Pin/ }).click();
  // This switch is what gives the employee the checkbox for confirming below.
  await page.getByRole('switch', { name: /^Ask readers/ }).click();
  await press(page, 'Send');
  await expect(page.getByRole('button', { name: /Thực đơn mùa hè/ })).toBeVisible();

  await openCentreAs('employee');
  await press(page, /Đã đăng tin “Thực đơn mùa hè”/);
  await expect(page.getByRole('button', { name: 'Thực đơn.pdf' })).toBeVisible();
  await page.getByRole('checkbox', { name: 'Confirm this was seen' }).click();
  await page.getByPlaceholder('Write a comment').fill('Trông ngon quá');
  await press(page, 'Send');
  await expect(page.getByText('Trông ngon quá')).toBeVisible();

  await openCentreAs('manager');
  await page.getByRole('tab', { name: 'News' }).click();
  await press(page, /Thực đơn mùa hè/);
  await press(page, 'More');
  await press(page, 'Confirmed employees');
  // Exactly one visible match: hidden screens may hold the same name, and a confirmation must not
  // be listed twice.
  await expect(page.getByText('Nguyễn Minh An').filter({ visible: true })).toHaveCount(1);
});

test('a notification is swiped to mark it, and the keyboard reaches the same buttons', async ({
  page,
  signIn,
}) => {
  await signIn('employee');
  await page.goto('/');
  await page.getByRole('tab', { name: 'Work' }).click();
  await press(page, 'Notifications 3');
  const row = page.getByText('Đã từ chối yêu cầu tạm ứng');
  const { x, y } = (await row.boundingBox()) ?? { x: 0, y: 0 };
  await page.mouse.move(x + 150, y);
  await page.mouse.down();
  // Eight steps to the left over 150 pixels make this a drag; a single jump would give the page
  // just one movement to follow.
  await page.mouse.move(x, y, { steps: 8 });
  await page.mouse.up();
  await expect(page.getByRole('tab', { name: /Notifications.*0/ })).toBeVisible();
  // The same row is now marked as unread through its button, so the number goes from 0 back to 1,
  // and deleting the row brings it to 0 again.
  await press(page, /^Unread: .* đã từ chối yêu cầu tạm ứng/);
  await expect(page.getByRole('tab', { name: /Notifications.*1/ })).toBeVisible();

  const remove = page.getByRole('button', { name: /^Delete: .* đã từ chối yêu cầu tạm ứng/ });
  await remove.focus();
  // The button lies out of sight until it has the focus, and must then be visible in full.
  await expect(remove).toBeInViewport({ ratio: 1 });
  await page.keyboard.press('Enter');
  await press(page, 'Agree');
  await expect(row).toHaveCount(0);
  await expect(page.getByRole('tab', { name: /Notifications.*0/ })).toBeVisible();
});
