import { once } from 'node:events';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { expect, type Page, test } from '@playwright/test';
import { findChromium } from '../../dev/chromium.mjs';
import { useBuiltPage } from '../builtPage';
import { distance, ownButton, ownMap, ownPin, readPhoto } from './look';
import { writeVideo } from './video';

const WORK = { latitude: 10.778, longitude: 106.7, accuracy: 20 };
const args = ['--use-fake-device-for-media-stream', `--use-file-for-fake-video-capture=${writeVideo()}`];
test.use({
  launchOptions: { executablePath: findChromium(), args },
  permissions: ['camera', 'geolocation'],
  geolocation: WORK,
});
// Without tiles, maps are still shown.
test.beforeEach(({ page }) => page.route(/openstreetmap/, route => route.abort()));

const open = useBuiltPage('tests/device/page.tsx');
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** At both edges, and in the label with the time: on a white line and beside it. */
const places = [
  [0.01, 0.5],
  [0.99, 0.5],
  [0.046, 0.054],
  [0.067, 0.054],
] as const;

for (const [name, edges] of [
  ['openCamera', ['dark', 'bright']],
  ['openCamera, front, offline', ['bright', 'dark']],
] as const)
  test(`${name}: the photo is what the preview showed, and the stamp can be read`, async ({ page }) => {
    await open(page);
    await button(page, name).click();
    await button(page, 'Take a photo').click();
    await button(page, 'Retry').click();
    await button(page, 'Take a photo').click();
    await button(page, 'OK').click();
    expect(await readPhoto(page, places)).toEqual([...edges, 'bright', 'dark']);
  });

test('the user is told if a picture fails, and the next one works', async ({ page }) => {
  await open(page);
  await button(page, 'openCamera').click();
  await page.evaluate(() => {
    const { getContext } = HTMLCanvasElement.prototype;
    HTMLCanvasElement.prototype.getContext = () => {
      HTMLCanvasElement.prototype.getContext = getContext;
      throw new Error('out of memory');
    };
  });
  await button(page, 'Take a photo').click();
  await expect(page.getByRole('alertdialog')).toContainText('out of memory');
  await button(page, 'Close').click();
  await button(page, 'Take a photo').click();
  await expect(button(page, 'OK')).toBeEnabled();
});

test('without permission the camera can be left, and used once permission is given', async ({
  page,
  context,
}) => {
  await context.clearPermissions();
  await open(page);
  await button(page, 'openCamera').click();
  await expect(page.getByRole('heading', { name: /we need access/ })).toBeVisible();
  await page.goBack();
  await expect(page.getByText('User has cancelled')).toBeVisible();
  await button(page, 'openCamera').click();
  await context.grantPermissions(['camera']);
  await button(page, 'Continue').click();
  await expect(button(page, 'Take a photo')).toBeEnabled();
});

test('the scanner closes with the first code, and can be closed without one', async ({ page }) => {
  await page.route('**/*.wasm', route => route.abort());
  await open(page);
  await button(page, 'SCAN_QRCODE').click();
  await expect(button(page, 'Retry')).toBeVisible();
  await button(page, 'Close').click();
  await expect(page.getByText('Closed without a code')).toBeVisible();
  await page.unroute('**/*.wasm');
  await button(page, 'SCAN_QRCODE').click();
  await expect(page.getByText('HOXLY-7')).toBeVisible();
  await expect(button(page, 'Close')).toBeHidden();
});

test('the map follows the user until it is moved by hand, and again after a tap on the button', async ({
  page,
  context,
}) => {
  await open(page);
  await expect.poll(() => distance(page)).toBeLessThan(5);
  await context.setGeolocation({ ...WORK, longitude: 106.72 });
  await ownPin(page).click();
  await expect(page.getByText('10.778,106.72', { exact: false })).toBeVisible();
  await expect.poll(() => distance(page)).toBeLessThan(5);

  const middle = await ownMap(page).boundingBox();
  if (!middle) throw new Error('There is no map');
  await page.mouse.move(middle.x + 60, middle.y + 200);
  await page.mouse.down();
  await page.mouse.move(middle.x + 160, middle.y + 240, { steps: 5 });
  await page.mouse.up();
  await expect.poll(() => distance(page)).toBeGreaterThan(50);
  await context.setGeolocation({ ...WORK, longitude: 106.7201 });
  await expect(page.getByText('10.778,106.7201')).toBeVisible();
  expect(await distance(page)).toBeGreaterThan(50);
  await ownButton(page, 'My location').click();
  await expect.poll(() => distance(page)).toBeLessThan(5);
});

test('if reading the position takes too long, it can be repeated', async ({ page }) => {
  await page.addInitScript(() => {
    const { geolocation } = navigator;
    const read = geolocation.getCurrentPosition.bind(geolocation);
    geolocation.watchPosition = () => 0;
    geolocation.getCurrentPosition = (_, fail, options) => {
      geolocation.getCurrentPosition = read;
      setTimeout(() => fail?.({ code: 3 } as GeolocationPositionError), options?.timeout);
    };
  });
  await open(page);
  const retry = ownButton(page, 'Retry');
  await expect(retry).toBeVisible({ timeout: 8000 });
  await retry.click();
  await expect(ownPin(page)).toBeVisible();
  await expect(retry).toBeHidden();
});

test('without permission no position is shown, and the button says what to do', async ({ page, context }) => {
  await context.clearPermissions();
  await open(page);
  await ownButton(page, 'My location').click();
  await expect(page.getByRole('alertdialog')).toContainText('Check your location service');
  await expect(ownPin(page)).toHaveCount(0);
});

test('a pin can be dragged to another place', async ({ page }) => {
  await open(page);
  const pin = page.getByRole('button', { name: 'Workplace' });
  await pin.scrollIntoViewIfNeeded();
  const place = page.getByText(/^A workplace to drag/);
  const before = await place.textContent();
  const box = await pin.boundingBox();
  if (!box) throw new Error('There is no pin');
  await page.mouse.move(box.x + box.width / 2, box.y + box.height / 2);
  await page.mouse.down();
  await page.mouse.move(box.x - 40, box.y + 60, { steps: 5 });
  await page.mouse.up();
  await expect(place).not.toHaveText(before ?? '');
});

test('a hidden link cannot replace the text around it, not even while a picture is loading', async ({
  page,
}) => {
  const site = createServer().listen(0, '127.0.0.1');
  await once(site, 'listening');
  const picture = once(site, 'request') as Promise<[IncomingMessage, ServerResponse]>;
  await open(page, `?port=${(site.address() as AddressInfo).port}`);
  const [, reply] = await picture;
  let visits = 0;
  site.on('request', ({ url }, answer) => {
    if (url === '/away') visits += 1;
    answer.end('Sign in again');
  });
  const frame = page.locator('iframe[title="Content"]');
  const link = frame.contentFrame().getByText('Hidden link');
  await link.click();
  reply.end();
  await expect.poll(() => link.evaluate(() => document.readyState)).toBe('complete');
  expect(visits).toBe(0);

  const first = await frame.elementHandle();
  await link.click();
  await expect.poll(() => first?.evaluate(({ isConnected }) => isConnected)).toBe(false);
  expect(visits).toBe(0);
  await expect(link).toBeVisible();
  site.close();
});
