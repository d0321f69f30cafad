/*
 * Browser tests of how the app starts: signed out, signed in, without a network, with slow answers
 * or with broken storage. Many of them load the page once, wait until localStorage.STATE holds
 * what matters, change what the service or the network does, and reload. Where the order of events
 * is the point, a test holds an answer back with a route and a promise until the page has reached
 * the state in question.
 */
import type { Page, Request } from '@playwright/test';
import { expect, press, test } from './fixtures';

/** For answers that a test holds back: on a busy machine, the app would have given up on them by then. */
const waitForAnswers = (page: Page) =>
  page.addInitScript(() => {
    // Makes abort do nothing, so a request outlives the app's own time limit. Init scripts run
    // only on later navigations, so waitForAnswers has to be called before goto or reload.
    AbortController.prototype.abort = () => {};
  });

test.describe('signed out', () => {
  test('a first start shows the introduction, and back returns to it', async ({ page }) => {
    await page.goto('/');
    await page.getByRole('button', { name: 'Join team on Hoxly' }).click();
    await expect(page.getByRole('heading', { name: 'Join your team' })).toBeVisible();
    await page.goBack();
    await expect(page.getByRole('button', { name: 'Join team on Hoxly' })).toBeVisible();
  });

  test('the language chosen by hand outlives a restart', async ({ page }) => {
    await page.goto('/');
    await page.getByRole('button', { name: 'Language' }).click();
    await page.getByRole('button', { name: 'Vietnamese' }).click();
    await expect(page.getByRole('button', { name: 'Tham gia nhóm trên Hoxly' })).toBeVisible();
    // The reload drops what is in memory, so the language has to come from storage. The lang
    // attribute must follow it too.
    await page.reload();
    await expect(page.getByRole('button', { name: 'Tham gia nhóm trên Hoxly' })).toBeVisible();
    await expect(page.locator('html')).toHaveAttribute('lang', 'vi');
  });

  test('the introduction opens even if storage fails', async ({ page }) => {
    // Runs before the page's own scripts, so even their first use of storage throws.
    await page.addInitScript(() => {
      for (const name of ['getItem', 'setItem', 'removeItem'] as const)
        Storage.prototype[name] = () => {
          throw new Error('storage is broken');
        };
    });
    await page.goto('/');
    await expect(page.getByRole('button', { name: 'Join team on Hoxly' })).toBeVisible();
  });
});

test.describe('signed in', () => {
  test('home opens from what is stored before the service answers', async ({ page, signIn, standIn }) => {
    await signIn('employee');
    await page.goto('/');
    await expect(page.getByRole('button', { name: 'Clock in' })).toBeVisible();
    // The button may show before the state is written. Reloading earlier would find nothing stored
    // and fail for the wrong reason.
    await page.waitForFunction(() => localStorage.STATE?.includes('clock_type'));
    // The delay of five seconds is longer than the limits of the checks below, so what they find
    // can't come from these answers.
    for (const call of ['auth/organization', 'menu/list-mobile', 'shift/status-clock-in-out-shift'])
      await standIn.next(`GET ${call}`, { delay: 5000 });
    await page.reload();
    await expect(page.getByText('Nguyễn Minh An')).toBeVisible({ timeout: 2000 });
    // The button has to come together with the name, hence the short limit.
    await expect(page.getByRole('button', { name: 'Clock in' })).toBeVisible({ timeout: 100 });
    // Shows that the answers are still outstanding at this point.
    await expect(page.getByRole('progressbar', { name: 'Updating…' })).toBeVisible();
  });

  test('new rights change the tabs once nothing is being written, also for who goes back', async ({
    page,
    startAs,
    standIn,
  }) => {
    await startAs('employee');
    await page.getByRole('tab', { name: 'Calendar' }).waitFor();
    await page.waitForFunction(() => localStorage.STATE?.includes('TAB_CALENDAR'));
    await waitForAnswers(page);
    // The new rights hold only a tab for tasks, so the calendar has to go.
    const data = { tabs: { WORK_TASK: 1 }, keys: {} };
    await standIn.next('GET menu/list-mobile', { body: { error_code: 0, data }, times: 9 });
    // Holds the menu's answer until the test calls resolve. Once resolved, later requests pass
    // straight through.
    const written = Promise.withResolvers<void>();
    await page.route(/menu\/list-mobile/, route => written.promise.then(() => route.continue()));
    await page.reload();
    await press(page, /^Requests/);
    await press(page, 'New request');
    await page.getByRole('radio', { name: 'Thanh toán chi phí' }).click();
    await page.getByLabel('Cost type').fill('Taxi');
    // Released only when the form holds text, so the new rights arrive in the middle of writing.
    written.resolve();
    // The old tab leaving the stored state proves that the answer has been taken in. Only then
    // does the absence of a dialog below mean something.
    await page.waitForFunction(() => !localStorage.STATE.includes('TAB_CALENDAR'));
    await expect(page.getByRole('alertdialog')).toBeHidden();
    await page.goBack();
    // Discarding ends the writing, and now the app may tell about the changed rights.
    await press(page, 'Discard');
    await expect(page.getByRole('alertdialog')).toContainText('privilege configurations');
    // Closes the message with the browser's back instead of its button. The new tabs have to apply
    // all the same.
    await page.goBack();
    await expect(page.getByRole('tab', { name: 'More' })).toBeVisible();
    await expect(page.getByRole('tab', { name: 'Calendar' })).toBeHidden();
  });

  test('the start sends little, in few scripts', async ({ page, signIn }) => {
    // What home fetches ahead of a tap comes on top.
    await page.addInitScript(() =>
      Object.defineProperty(Reflect.get(navigator, 'connection'), 'saveData', { value: true }),
    );
    // Collected from before the first navigation, so that the document itself counts too.
    const requests: Request[] = [];
    page.on('requestfinished', request => requests.push(request));
    await signIn('employee');
    await page.goto('/');
    await expect(page.getByRole('button', { name: 'Clock in' })).toBeVisible();
    // Waits until the network has been quiet, so that scripts fetched late are counted.
    await page.waitForLoadState('networkidle');
    const sizes = await Promise.all(requests.map(request => request.sizes()));
    // Adds up the headers and bodies of the responses as they were transferred, compressed where
    // the server does so. What the browser sends isn't included.
    const sent = sizes.reduce((sum, size) => sum + size.responseHeadersSize + size.responseBodySize, 0);
    expect(sent).toBeLessThan(400_000);
    // Scripts that aren't shared as metro.config.js wants it are many small ones.
    expect(requests.filter(request => request.resourceType() === 'script').length).toBeLessThan(15);
  });

  test('a user who has signed in earlier is greeted by name even without a network', async ({
    page,
    signIn,
    goOffline,
  }) => {
    await signIn('employee');
    await page.goto('/');
    // The name must be stored before the network goes, as the reload has no other source for it.
    await page.waitForFunction(() => localStorage.STATE?.includes('Nguyễn Minh An'));
    await goOffline();
    await page.reload();
    await expect(page.getByText('Nguyễn Minh An')).toBeVisible();
  });

  test('without a network and stored data, what is missing comes later, and takes away nothing that is being written', async ({
    page,
    context,
    signIn,
    goOffline,
  }) => {
    await signIn('employee');
    // Comes before the first goto, so there is no stored state to fall back on and the clock
    // status stays unknown.
    await goOffline();
    await waitForAnswers(page);
    await page.goto('/');
    await expect(page.getByRole('button', { name: 'Tap to reload your clock status' })).toBeVisible();
    // Holds the organization's answer until a comment has been typed. The route and the wait for
    // the request are both in place before the network returns, or the first request could slip
    // past them.
    const written = Promise.withResolvers<void>();
    await page.route(/auth\/organization/, route => written.promise.then(() => route.continue()));
    const asked = page.waitForRequest(/auth\/organization/);
    await context.setOffline(false);
    // Home only asks while it is in front.
    await asked;
    await page.getByRole('tab', { name: 'Tasks' }).click();
    await page.getByText('Đếm tiền quầy số 2').click();
    const comment = page.getByRole('textbox').filter({ visible: true }).last();
    await comment.fill('Thiếu 20.000');
    written.resolve();
    // Once the name is stored, the late answer has been processed, and the check of the comment
    // below comes after it.
    await page.waitForFunction(() => localStorage.STATE?.includes('Nguyễn Minh An'));
    await expect(comment).toHaveValue('Thiếu 20.000');
    await page.goBack();
    await press(page, 'Discard');
    await expect(page.getByText('Nguyễn Minh An')).toBeVisible();
    await expect(page.getByRole('button', { name: 'Clock in' })).toBeVisible();
  });

  test('a session that the service refuses ends on the sign-in page, also after a reload', async ({
    page,
    signIn,
    standIn,
  }) => {
    await signIn('employee');
    await standIn.next('GET auth/organization', { status: 401 });
    // The refresh has to fail too, since a new token would let the session go on.
    await standIn.next('POST auth/token/refresh', { status: 401, times: 2 });
    await page.goto('/');
    await page.getByRole('alertdialog').getByRole('button', { name: 'Close' }).click();
    await expect(page.getByRole('heading', { name: 'Sign in to Hoxly' })).toBeVisible();
    // The session must be gone from storage as well, or the reload would bring it back.
    await page.reload();
    await expect(page.getByRole('heading', { name: 'Sign in to Hoxly' })).toBeVisible();
  });

  test('the question for a clock without a network is fetched before the clock button shows', async ({
    page,
    signIn,
  }) => {
    await signIn('employee');
    // The clock status is let through only after this response has come. If the app fetched the
    // question after the status, both would wait for each other, and the button would never show.
    const question = page.waitForResponse(/OfflineClock/);
    await page.route(/status-clock/, route => question.then(() => route.continue()));
    await page.goto('/');
    await expect(page.getByRole('button', { name: 'Clock in' })).toBeVisible();
  });

  test('what a clock-in without a network needs is fetched also while another tab is stuck with a clock', async ({
    page,
    signIn,
  }) => {
    await signIn('employee');
    // Installed before goto, so that the timers the app sets while loading run on the simulated
    // clock.
    await page.clock.install();
    const chooser = page.waitForRequest(/ShiftChooser/);
    await page.goto('/');
    await expect(page.getByRole('button', { name: 'Clock in' })).toBeVisible();
    // Browsers may stop a hidden tab in the middle of sending.
    await page.evaluate(() => void navigator.locks.request('clocks', () => new Promise(() => {})));
    // The lock's promise never settles, so 'clocks' stays taken from here on. A minute of timers
    // then runs without real waiting, and the chooser has to be requested despite the lock.
    await page.clock.runFor(60_000);
    await chooser;
  });

  test('logging out asks first', async ({ page, signIn }) => {
    await signIn('manager');
    await page.goto('/');
    await page.getByRole('tab', { name: 'More' }).click();
    await page.getByRole('button', { name: 'Log out' }).click();
    await page.getByRole('button', { name: 'Cancel' }).click();
    // Pressing 'Log out' a second time works only if 'Cancel' has left the user signed in.
    await page.getByRole('button', { name: 'Log out' }).click();
    await page.getByRole('button', { name: 'Agree' }).click();
    await expect(page.getByRole('heading', { name: 'Sign in to Hoxly' })).toBeVisible();
    // Puts the whole storage, keys and values, into one string, so that leftovers are found under
    // whatever key they have.
    const stored = await page.evaluate(() => JSON.stringify(localStorage));
    expect(stored).not.toContain('eyJ');
    expect(stored).not.toContain('Trần Thu Bình');
  });
});
