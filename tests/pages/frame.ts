import type { Page } from '@playwright/test';
import { buildPage, type PageSource } from '../../src/platform/webPage/page';

/** Shows a page the way the app does in a browser, and collects its messages. */
export async function showInFrame(page: Page, source: PageSource) {
  const told: { readonly link?: string; readonly message?: unknown; readonly unsigned?: string }[] = [];
  await page.exposeFunction('keep', (text: string) => {
    const { key, ...parcel } = JSON.parse(text);
    told.push(key === 'key' ? parcel : { unsigned: text });
  });
  await page.setContent('<iframe sandbox="allow-scripts" style="width: 360px; height: 600px"></iframe>');
  await page.evaluate(
    srcdoc => {
      addEventListener('message', ({ data }) => Object(window).keep(data));
      Object.assign(document.querySelector('iframe') ?? {}, { srcdoc });
    },
    buildPage(source, 'key'),
  );
  const content = page.frameLocator('iframe');
  /** Sends a message at once. One that is posted could arrive after the next key. */
  const send = (message: object) =>
    content.locator('html').evaluate((_, data) => {
      dispatchEvent(new MessageEvent('message', { data, source: parent }));
    }, message);
  return { told, send, content };
}
