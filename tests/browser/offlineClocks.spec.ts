/*
 * Browser tests of clocking in and out while the context is offline. Each test signs in and loads
 * the page with a network, then cuts it, opens the clock dialogs with 'Clock in' and goes through
 * them with clockOffline. The order matters: what the dialogs need has to be loaded before
 * setOffline(true). The tests then look at what the device keeps, and the first one also at what
 * reaches the service once the network is back.
 */
import type { Page } from '@playwright/test';
import { findChromium } from '../../dev/chromium.mjs';
import { expect, test } from './fixtures';

// Chromium delivers a synthetic camera picture, and the granted permission keeps its prompt away,
// so 'Take a photo' works on a machine without a camera.
test.use({
  launchOptions: { executablePath: findChromium(), args: ['--use-fake-device-for-media-stream'] },
  permissions: ['camera'],
});

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();

/**
 * Expects the 'Offline' button to be on the page already, so callers press 'Clock in' once before
 * the first call. Later calls need no new press.
 */
async function clockOffline(page: Page, answer = 'Clock in') {
  await press(page, 'Offline');
  await press(page, answer);
  await press(page, 'Take a photo');
  await press(page, 'OK');
}

test('two tabs that are online again at the same time send each clock event once', async ({
  page,
  context,
  signIn,
  standIn,
}) => {
  await signIn('employee');
  const other = await context.newPage();
  for (const tab of [page, other]) {
    await tab.goto('/');
    await expect(tab.getByRole('button', { name: 'Clock in' })).toBeVisible();
  }
  await context.setOffline(true);
  await press(page, 'Clock in');
  // Each pair holds the button that answers the question and the text expected afterwards. The
  // second round is answered with 'Agree' and must show 'Clock out', so two clocks are waiting in
  // the end.
  for (const [choice, clock] of [
    ['Clock in', 'Clock in'],
    ['Agree', 'Clock out'],
  ] as const) {
    await clockOffline(page, choice);
    await expect(page.getByText(clock, { exact: true })).toBeVisible();
  }
  // Has to be set before the network returns. The slow answers leave time for both tabs to try
  // sending the same clocks.
  await standIn.next('POST shift/clock-in-out-shift-offline', { delay: 200, times: 2 });
  await context.setOffline(false);
  for (const tab of [page, other]) await expect(tab.getByText('Offline Timesheet data')).toHaveCount(0);
  // Two clocks were made, so two must arrive. Four would mean that each tab had sent both.
  expect(await standIn.clocks()).toHaveLength(2);
  const sent = (await standIn.calls()).filter(({ call }) => call.endsWith('-offline'));
  expect(sent.map(({ fields }) => fields.at(-1))).toEqual(
    Array(2).fill(['image', expect.objectContaining({ type: 'image/jpeg' })]),
  );
});

test('the user is told about a full disk, and can clock offline once there is space', async ({
  page,
  context,
  signIn,
  service,
}) => {
  await signIn('employee');
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Clock in' })).toBeVisible();
  const devtools = await context.newCDPSession(page);
  const origin = service.url;
  // With a quota of one byte, the clock and its photo can't be stored.
  await devtools.send('Storage.overrideQuotaForOrigin', { origin, quotaSize: 1 });
  await context.setOffline(true);
  await press(page, 'Clock in');
  await clockOffline(page);
  await expect(page.getByRole('alertdialog')).toContainText('free space');
  await press(page, 'OK');
  await expect(page.getByText('Offline Timesheet data')).toHaveCount(0);

  // Without quotaSize the override is lifted, and the same steps can succeed without a reload.
  await devtools.send('Storage.overrideQuotaForOrigin', { origin });
  await clockOffline(page);
  await expect(page.getByText('Offline Timesheet data')).toBeVisible();
});

test('what waits on the device can be listed without a network', async ({ page, context, signIn }) => {
  await signIn('employee');
  // The wait starts before goto, so that an early response isn't missed. The list has to be there
  // before the network goes, because it can't be fetched afterwards.
  const list = page.waitForResponse(/OfflineTimeSheetList/, { timeout: 30_000 });
  await page.goto('/');
  await list;
  await context.setOffline(true);
  await press(page, 'Clock in');
  await clockOffline(page);
  await page.getByRole('link', { name: 'More' }).click();
  await expect(page.getByRole('button', { name: 'Sync All' })).toBeVisible();
});
