/*
 * Follows clocking in and out from the login to the service's records, with a simulated camera and
 * a fixed position. The first test goes offline, closes the page and opens another in the same
 * context, whose storage still holds the waiting clock-out. The others start signed in and check a
 * change that the service announces, and a question for the position that stays open. What was
 * recorded is read from `standIn`, not just from the screen.
 */
import type { Page } from '@playwright/test';
import { findChromium } from '../../dev/chromium.mjs';
import { signIns } from '../../dev/service/signIns';
import { expect, test } from './fixtures';

// Permissions are granted beforehand, so no prompt of the browser stops a test, and the fake
// device stands in for a camera.
test.use({
  launchOptions: { executablePath: findChromium(), args: ['--use-fake-device-for-media-stream'] },
  permissions: ['camera', 'geolocation'],
  geolocation: { latitude: 10.778, longitude: 106.7, accuracy: 20 },
});
// Without tiles, maps are still shown.
test.beforeEach(({ page }) => page.route(/openstreetmap/, route => route.abort()));

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

async function enter(page: Page) {
  await page.goto('/');
  await page.getByRole('link', { name: /Log in/ }).click();
  await press(page, 'Phone number');
  await page.getByLabel('Phone number').fill(signIns.employee);
  await press(page, 'Sign In');
  await press(page, 'Confirm');
  // `insertText` goes to whatever has the focus, so the code would be lost if it were sent before
  // the field is ready.
  await expect(page.getByRole('textbox', { name: 'Enter the verification code' })).toBeFocused();
  await page.keyboard.insertText('12345');
}

test('from a fresh start to a clock-in, and to a clock-out that waits for the network', async ({
  page,
  context,
  standIn,
}) => {
  await enter(page);
  await press(page, 'Clock in');
  await press(page, 'Confirm');
  await expect(page.getByRole('heading', { name: /Clocked in at/ })).toBeVisible();
  await expect(page.getByText('Ca linh hoạt')).toBeVisible();

  await context.setOffline(true);
  // Nobody is that fast.
  await page.waitForTimeout(1000);
  await press(page, 'Clock out');
  await press(page, 'Offline');
  await press(page, 'Agree');
  await press(page, 'Take a photo');
  await press(page, 'OK');
  await expect(page.getByRole('heading', { name: /not sent yet/ })).toBeVisible();
  // A closing page would have the network back for a moment.
  await page.goto('about:blank');
  await page.close();
  // With the page gone, the service must still know of the clock-in alone; otherwise the later
  // delivery would prove nothing.
  expect((await standIn.clocks()).map(({ clock_type }) => clock_type)).toEqual(['clock_in']);

  await context.setOffline(false);
  const next = await context.newPage();
  const sent: string[] = [];
  // Listening starts before the page loads, so that requests made during the start are counted
  // too.
  next.on('request', request => sent.push(request.url()));
  await next.goto('/');
  await expect(next.getByRole('heading', { name: /Clocked out at/ })).toBeVisible();
  // Two seconds after the start, the app tries once more to send whatever is still waiting.
  await next.waitForTimeout(2500);
  expect((await standIn.clocks()).map(({ clock_type }) => clock_type)).toEqual(['clock_in', 'clock_out']);
  // The wait above outlasts the second attempt by half a second, so a clock-out sent twice would
  // show up here as two requests.
  expect(sent.filter(url => url.endsWith('/clock-in-out-shift-offline'))).toHaveLength(1);
});

test('a clock-in recorded by somebody else appears by itself', async ({ page, signIn, standIn }) => {
  await signIn('employee');
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Clock in' })).toBeVisible();
  const current_employee_shift = { id: 7, name: 'Ca sáng' };
  await standIn.next('GET shift/status-clock-in-out-shift', {
    body: { error_code: 0, data: { clock_type: 'clock_out', current_employee_shift } },
  });
  const data = { data: { data: { id: 1 } } };
  const notice = { sub_name: 'subscription-status-shift-change', data };
  // The page may not be listening yet, so the notice is repeated until `tell` returns 1.
  await expect.poll(() => standIn.tell('5001/subscription-api-change', notice)).toBe(1);
  await expect(page.getByRole('button', { name: 'Clock out' })).toBeVisible();
});

test('a clock-out does not wait for an answer to the browser’s question for the position', async ({
  page,
  signIn,
}) => {
  // This runs before the app's own scripts. The replaced function calls neither callback, and the
  // permission reads as undecided although the context has granted it, just as if the question
  // were left on the screen.
  await page.addInitScript(() => {
    navigator.geolocation.getCurrentPosition = () => {};
    navigator.permissions.query = async () => Object.assign(new EventTarget(), { state: 'prompt' }) as never;
  });
  await signIn('openShift');
  await page.goto('/');
  await press(page, 'Clock out');
  await expect(page.getByRole('heading', { name: /Clocked out at/ })).toBeVisible({ timeout: 8000 });
});
