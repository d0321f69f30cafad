/*
 * Walks through the whole founding of a company in one test, from the start page to the first
 * clock-in. Nothing is stored beforehand, so every screen depends on the answers given on the ones
 * before, and the order of steps can't be changed. `title` waits for a screen to arrive before the
 * next press, which matters because "Next" is on so many of them.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures';

/**
 * While one screen replaces another, both may show a button of this name; the last one is taken.
 * `exact` has no effect on a regular expression.
 */
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click();
const type = (page: Page, name: string, text: string) => page.getByRole('textbox', { name }).fill(text);
const title = (page: Page, name: string) => expect(page.getByRole('heading', { name })).toBeVisible();

test('a stranger founds a company, is interrupted, and ends with the first clock-in', async ({ page }) => {
  await page.goto('/');
  const login = page.getByRole('link', { name: /Log in/ });
  await expect(login).toBeInViewport();
  await page.setViewportSize({ width: 320, height: 568 });
  await expect(login, 'in a window that has become smaller').toBeInViewport();
  await press(page, 'Create workplace on Hoxly');
  await press(page, /^Sign up with/);
  await type(page, 'Email', 'lan@example.com');
  await press(page, 'Register');
  await press(page, 'Next');
  // Fills whatever has the focus, so the step also fails if the app doesn't put it into a field.
  await page.locator(':focus').fill('Lan');
  await press(page, 'Next');
  await press(page, 'Next');

  await type(page, "Company's name", 'Lan Coffee');
  await press(page, 'Next');
  await page.getByRole('checkbox', { name: 'Bán lẻ' }).click();
  await press(page, 'Next');
  await press(page, 'Next');
  await press(page, 'Done');

  await title(page, 'Hoxly adapts');
  // A double click may advance by one screen only, or the question about branches would be
  // skipped.
  await page.getByRole('button', { name: 'Next' }).dblclick();
  await title(page, 'How many branches');
  await press(page, 'Next');
  await type(page, 'Branch name', 'Quận 1');
  await page.keyboard.press('Enter');
  // The keys go to the focused element: Enter has to have moved on from the name to the field that
  // suggests addresses.
  await page.keyboard.type('Bến');
  await press(page, /^Chợ Bến Thành/);
  await press(page, 'Next');
  await title(page, 'Now choose your departments');

  // The founding must go on at the same step after a reload, not from its beginning.
  await page.reload();
  await title(page, 'Now choose your departments');
  await press(page, 'Next');
  await title(page, 'Now choose your positions');
  await press(page, 'Next');
  await type(page, 'Full name', 'Trần Thu Bình');
  await press(page, 'Next');
  await title(page, 'Create your work schedule');
  await press(page, 'Next');
  await press(page, 'Next');
  await press(page, 'Next');
  await press(page, 'Done');

  await expect(page.getByText(/· Lan Coffee$/)).toBeVisible();
  await press(page, /^Clock in/);
  await press(page, 'Confirm');
  await expect(page.getByText('Clocked in').first()).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Employees' })).toBeVisible();
});
