/*
 * Shows HTML in the app's page wrapper and checks what reaches the outside: heights, links and
 * nothing from scripts in the content. Most tests use the sandboxed frame of `showInFrame`, whose
 * `told` list grows as messages arrive; the last one loads the page at an address, as on a phone.
 * The shared `script` makes the text presentable and reports the height.
 */
import { expect, test } from '@playwright/test';
import { buildPage, callInPage } from '../../src/platform/webPage/page';
import { createHead } from '../../src/ui/html/page';
import { showText } from '../../src/ui/html/showText';
import { tellHeight } from '../../src/ui/html/tellHeight';
import { showInFrame } from './frame';

const script = callInPage(showText, tellHeight);

test('a page tells its height, and hands on its links, while no script in it runs', async ({ page }) => {
  // The unclosed comment comes last, as it hides whatever follows it in the same markup. The
  // page's own script still has to run after it, or no height would be told.
  const html = `${createHead({ fonts: '' })}
    <div id="box" style="height: 700px"></div><a href="https://hoxly.example/">Rules</a> <a href="#box">Up</a>
    <script>parent.postMessage('{"message":"script"}', '*')</script>
    <img src="data:," onerror="parent.postMessage('{&quot;message&quot;:&quot;handler&quot;}', '*')">
    <meta http-equiv="refresh" content="0; url=data:,gone">
    <!-- left open <script>`;
  const { told, content } = await showInFrame(page, { html, script });
  await content.getByRole('link', { name: 'Rules' }).click();
  await content.getByRole('link', { name: 'Up' }).click();
  await expect(content.locator('#box')).toBeInViewport();
  // Heights are numbers and are left out. A message from the script or the handler lacks the key,
  // so it would be kept as `unsigned` and fail this comparison. The link to `#box` only scrolls
  // and adds nothing.
  expect(told.filter(({ message }) => typeof message !== 'number')).toEqual([
    { link: 'https://hoxly.example/' },
  ]);

  // If the last message is a link, this is NaN, which is greater than nothing, so the poll goes
  // on.
  const height = () => Number(told.at(-1)?.message);
  const before = await content.locator('body').evaluate(body => body.scrollHeight);
  await content.locator('#box').evaluate(box => {
    const picture = '<svg xmlns="http://www.w3.org/2000/svg" width="10" height="10"/>';
    box.before(Object.assign(new Image(), { src: `data:image/svg+xml,${encodeURIComponent(picture)}` }));
  });
  // The picture is only 10 × 10. Growth of more than 300 means that it was stretched to nearly the
  // frame's width of 360, and that the height was told again afterwards.
  await expect.poll(height).toBeGreaterThan(before + 300);
});

test('links in drawings and shadow trees are handed on too', async ({ page }) => {
  const html = `<svg height="30"><a xlink:href="https://hoxly.example/drawn"><text y="20">Drawn</text></a></svg>
    <p><template shadowrootmode="open"><a href="https://hoxly.example/shadow"><b>Shadow</b></a></template></p>`;
  // The script does nothing here, so the links are handed on by what `buildPage` itself adds, and
  // no heights get into the list. Both clicks land on an element inside the link, not on the link
  // itself.
  const { told, content } = await showInFrame(page, { html, script: '() => {}' });
  await content.getByText('Drawn').click();
  await content.getByText('Shadow').click();
  await expect
    .poll(() => told)
    .toEqual([{ link: 'https://hoxly.example/drawn' }, { link: 'https://hoxly.example/shadow' }]);
});

test('a table breaks no word, and scrolls sideways if it is wider than the page', async ({ page }) => {
  const words = ['Responsibilities', 'Communications', 'Reimbursement', 'Compensation'];
  const cells = words.map(word => `<td><span>${word}</span></td>`).join('');
  const html = `${createHead({ fonts: '' })}<table><tr>${cells}</tr></table>`;
  const { content } = await showInFrame(page, { html, script });
  for (const word of words) {
    // An inline element has one rectangle for each line it covers, so a broken word would give 2.
    // The cell itself would give 1 either way, which is why the words are in a `span`.
    const lines = content.getByText(word).evaluate(element => element.getClientRects().length);
    expect(await lines).toBe(1);
  }
  await expect(content.getByText('Compensation')).not.toBeInViewport();
  await content.getByText('Compensation').scrollIntoViewIfNeeded();
  await expect(content.getByText('Compensation')).toBeInViewport();
  // The page itself must not become wider: the sideways scrolling belongs to something inside it.
  expect(await content.locator('html').evaluate(page => page.scrollWidth - page.clientWidth)).toBe(0);
});

test('content as high as the view does not grow for ever', async ({ page }) => {
  const { told, content } = await showInFrame(page, { html: '<p style="height: 100vh">Tall</p>', script });
  await page.evaluate(() =>
    addEventListener('message', ({ data }) => {
      const frame = document.querySelector('iframe');
      // The frame becomes 50 higher than each height told, and the paragraph grows with it. If 700
      // were told, the frame would be 750, then 800, without end unless the reports stop.
      if (frame) frame.style.height = `${JSON.parse(data).message + 50}px`;
    }),
  );
  await content.locator('p').evaluate(tall => tall.append(' and taller', document.createElement('hr')));
  // The growth has to have started, or the quiet period below would prove nothing.
  await expect.poll(() => told.length).toBeGreaterThan(2);
  // Passes once no message has come for 300 ms. Early rounds may fail while the height settles,
  // but endless growth would disturb each round until the time is up.
  await expect(async () => {
    const before = told.length;
    await page.waitForTimeout(300);
    expect(told).toHaveLength(before);
  }).toPass({ timeout: 5000 });
});

test('on phones, a link to the start of a fetched site leaves its page open', async ({ page }) => {
  const address = 'https://com.hoxly.app/';
  const source = {
    html: '<a href="/">Start</a> <a href="https://hoxly.example/">Other</a>',
    script,
    runsAll: true,
  };
  // Runs before the page's own scripts, so that they find the phone's bridge from the start.
  await page.addInitScript(() => Object.assign(window, { ReactNativeWebView: { postMessage() {} } }));
  await page.route('**', route => route.fulfill({ contentType: 'text/html', body: 'Elsewhere' }));
  // Playwright tries the route added last first, and this one serves a single request. If `Start`
  // loaded the address again, the page would become `Elsewhere` and the click on `Other` would
  // find nothing.
  await page.route(
    address,
    route => route.fulfill({ contentType: 'text/html', body: buildPage(source, 'key', true) }),
    { times: 1 },
  );
  await page.goto(address);
  await page.getByText('Start').click();
  await page.getByText('Other').click();
  await expect(page).toHaveURL('https://hoxly.example/');
});
