import { execFileSync } from 'node:child_process';
import { createReadStream, mkdtempSync, rmSync } from 'node:fs';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { extname, join } from 'node:path';
import { expect, type Page, test } from '@playwright/test';
import { steps } from './steps';

// One worker for the whole file: each one would build the page anew.
test.describe.configure({ mode: 'default' });

let folder: string;
let server: Server;

test.beforeAll(() => {
  folder = mkdtempSync(join(tmpdir(), 'walk-'));
  const env = {
    ...process.env,
    HOXLY_ENTRY: 'tests/walk/page.tsx',
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
  };
  execFileSync('npx', ['expo', 'export', '-p', 'web', '--output-dir', folder], { env, stdio: 'pipe' });
  server = createServer(({ url = '/' }, reply) => {
    const file = join(folder, extname(url) ? url : 'index.html');
    if (extname(file) === '.html') reply.setHeader('Content-Type', 'text/html');
    createReadStream(file)
      .on('error', () => reply.writeHead(404).end())
      .pipe(reply);
  }).listen(0, '127.0.0.1');
});

test.afterAll(() => {
  server.close();
  rmSync(folder, { recursive: true });
});

const open = (page: Page, query = '') =>
  page.goto(`http://127.0.0.1:${(server.address() as AddressInfo).port}/${query}`);

for (const [name, viewport] of [
  ['a phone', { width: 390, height: 844 }],
  ['a wide window', { width: 1280, height: 800 }],
] as const)
  test(`the walk on ${name}`, async ({ page }) => {
    await page.setViewportSize(viewport);
    await open(page);
    for (const step of steps) {
      if (step.press) await page.getByText(step.press, { exact: true }).click();
      if (step.goBack) await page.goBack();
      await expect(page.getByRole('heading'), step.name).toHaveText([step.on]);
      await expect.poll(() => page.evaluate('events'), step.name).toEqual(step.events ?? []);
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
  await expect(page.locator(':focus')).toHaveCount(0);
  await page.keyboard.press('Escape');
  await expect(button('Ask')).toBeFocused();
});

test('the back button leaves the page once nothing can close', async ({ page }) => {
  const entry = () => page.evaluate('history.state');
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
  await open(page);
  await page.route('**/Detail-*', route => route.abort(), { times: 1 });
  await page.getByText('Open').click();
  await page.getByText('Try again').click();
  await expect(page.getByText('Rename')).toBeVisible();
});
