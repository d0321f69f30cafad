import { test as base, expect, type Locator, type Page } from '@playwright/test';
import { type Service, startService } from '../../dev/service';
import { isCall } from '../../dev/service/route';
import type { SignIn } from '../../dev/service/signIns';
import { StorageKeys } from '../../src/services/storageKeys';
import { createControl, tokensOf } from '../control';

export { expect } from '@playwright/test';

/** Presses the button with exactly this name. Screens below the open one stay in the page, but aren't visible. */
export const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).click();

/** For a notice, which must leave in sight what one needs next. */
export async function expectAbove(notice: Locator, other: Locator) {
  const [upper, lower] = await Promise.all([notice.boundingBox(), other.boundingBox()]);
  expect((upper?.y ?? 0) + (upper?.height ?? 0)).toBeLessThan(lower?.y ?? 0);
}

interface Fixtures {
  /** The service behind the page. Its company is reset before each test. */
  readonly standIn: ReturnType<typeof createControl>;
  /** Puts values into the device's storage. Call this before the app starts. */
  readonly store: (values: Partial<Record<keyof typeof StorageKeys, string>>) => Promise<void>;
  /** Makes the app start as it does for somebody who has signed in earlier. */
  readonly signIn: (who: SignIn) => Promise<void>;
  /** Starts the app for this person as on a phone of their own: nothing is left of whoever was there before. */
  readonly startAs: (who: SignIn) => Promise<void>;
  /** Turns the network off, except for the app's own files, which a phone has too. */
  readonly goOffline: () => Promise<void>;
}

/** The built app is at `/`. Each worker has its own service and company. */
export const test = base.extend<Fixtures, { service: Service }>({
  service: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the names of the fixtures from here.
    async ({}, use) => {
      const service = await startService({ site: 'dist' });
      await use(service);
      await service.stop();
    },
    { scope: 'worker' },
  ],

  baseURL: ({ service }, use) => use(service.url),

  standIn: async ({ service }, use) => {
    const control = createControl(service.url);
    await control.reset();
    await use(control);
    await control.refuseUnknownCalls();
  },

  page: async ({ page, context, standIn: _ }, use) => {
    const errors: string[] = [];
    context.on('weberror', error => errors.push(error.error().stack ?? `${error.error()}`));
    await use(page);
    expect(errors, 'uncaught errors of the page').toEqual([]);
  },

  store: ({ context, service }, use) =>
    use(async values => {
      const { origins } = await context.storageState();
      const held = origins.flatMap(({ localStorage }) => localStorage);
      const added = Object.entries(values).map(([key, value]) => ({
        name: StorageKeys[key as keyof typeof StorageKeys],
        value,
      }));
      const localStorage = [...held, ...added];
      await context.setStorageState({ cookies: [], origins: [{ origin: service.url, localStorage }] });
    }),

  signIn: ({ store }, use) =>
    use(async who => {
      const { api_token, refresh_token } = tokensOf(who);
      await store({ API_TOKEN: api_token, REFRESH_TOKEN: refresh_token, IS_FIRST_TIME: '1' });
    }),

  startAs: ({ page, context, signIn }, use) =>
    use(async who => {
      await context.setStorageState({ cookies: [], origins: [] });
      await signIn(who);
      await page.goto('/');
    }),

  goOffline: ({ context }, use) =>
    use(async () => {
      await context.setOffline(true);
      await context.route(
        ({ pathname }) => !isCall(pathname),
        async route => {
          const reply = await fetch(route.request().url());
          const contentType = reply.headers.get('Content-Type') ?? '';
          await route.fulfill({
            status: reply.status,
            contentType,
            body: Buffer.from(await reply.arrayBuffer()),
          });
        },
      );
    }),
});
