/*
 * Drives the built page in a browser. The first test runs the steps in order at two window sizes
 * and checks heading, events and visible text after each; the others cover focus, leaving the page
 * and failed downloads. Each test opens the page itself, so none depends on another.
 */
import { expect, test } from '@playwright/test';
import { useBuiltPage } from '../builtPage';
import { steps } from './steps';

const open = useBuiltPage('tests/walk/page.tsx');

for (const [name, viewport] of [
  ['a phone', { width: 390, height: 844 }],
  ['a wide window', { width: 1280, height: 800 }],
] as const)
  test(`the walk on ${name}`, async ({ page }) => {
    await page.setViewportSize(viewport);
    await open(page);
    for (const step of steps) {
      // Without `exact`, Count would also match the text Counted 0.
      if (step.press) await page.getByText(step.press, { exact: true }).click();
      if (step.goBack) await page.goBack();
      // The array demands exactly one accessible heading, so a covered screen must be hidden from
      // roles even where `over` expects its text to be visible.
      await expect(page.getByRole('heading'), step.name).toHaveText([step.on]);
      await expect.poll(() => page.evaluate('events'), step.name).toEqual(step.events ?? []);
      // Emptied in place, because the page keeps pushing to this same array; the next step then
      // sees only its own events.
      await page.evaluate('events.length = 0');
      if (step.over) await expect(page.getByText(step.over), step.name).toBeVisible();
      if (step.text) await expect(page.getByText(step.text), step.name).toBeVisible();
    }
  });

test('a modal takes the focus, keeps it, and gives it back', async ({ page }) => {
  const button = (name: string) => page.getByRole('button', { name });
  await open(page);
  await button('Open').press('Enter');
  await button('Ask').press('Enter');
  await expect(page.getByRole('dialog')).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(button('Explain')).toBeFocused();
  await page.keyboard.press('Tab');
  // Explain is the only button in the modal, and the next Tab must not reach the screen below.
  await expect(page.locator(':focus')).toHaveCount(0);
  await page.keyboard.press('Escape');
  await expect(button('Ask')).toBeFocused();
});

test('the back button leaves the page once nothing can close', async ({ page }) => {
  const entry = () => page.evaluate('history.state');
  // Puts an earlier entry into the history, which the last step goes back to.
  await open(page, '?former');
  await open(page);
  await page.getByText('Open').click();
  await page.getByText('Back').click();
  await expect.poll(entry).toBeNull();
  await page.getByText('Open').click();
  await page.reload();
  await expect.poll(entry).toBeNull();
  await page.goBack();
  await expect(page).toHaveURL(/former/);
});

test('a screen that could not be fetched can be fetched again', async ({ page }) => {
  const script = '**/Detail-*';
  await open(page);
  await page.route(script, route => route.abort());
  await page.getByText('Open').click();
  await expect(page.getByText('Try again')).toBeVisible();
  await page.unroute(script);
  await page.getByText('Try again').click();
  await expect(page.getByText('Rename')).toBeVisible();
});

test('a large library that screens share comes with the first of them, once', async ({ page }) => {
  const library = '**/__shared-*';
  await open(page);
  await page.route(library, route => route.abort());
  await page.evaluate("openScreen('NAMES')");
  await expect(page.getByText('Try again')).toBeVisible();
  await page.unroute(library);
  await page.getByText('Try again').click();
  await expect(page.getByText('Minh An')).toBeVisible();
  // Blocked again, so Places can only show if it uses the copy that was loaded for Names.
  await page.route(library, route => route.abort());
  await page.evaluate("openScreen('PLACES')");
  await expect(page.getByText('Hà Nội')).toBeVisible();
});
