import { defineConfig } from '@playwright/test';
import { findChromium } from './dev/chromium.mjs';

// Modules of the app ask for it.
Object.assign(globalThis, { __DEV__: true });

export default defineConfig({
  testDir: 'tests',
  fullyParallel: true,
  // On a busy machine, the tests that go through the whole app take several times as long.
  timeout: 90_000,
  expect: { timeout: 15_000 },
  reporter: 'list',
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
    locale: 'en-US',
    timezoneId: 'Asia/Ho_Chi_Minh',
    screenshot: 'only-on-failure',
    launchOptions: { executablePath: findChromium() },
  },
});
