import { send } from '@/platform/network/http';
import { loadFontFaces } from '@/platform/webPage/fontFaces';
import { useLoad } from '@/records/useLoad';
import { replaceLineFeeds } from './lineFeeds';
import { createHead } from './page';

export type HtmlSource = { readonly html: string } | { readonly url: string };

/** The URL may lead anywhere, so the request carries no credentials. */
async function fetchHtml(url: string) {
  if (!url) return '';
  const reply = await send({ method: 'GET', url, headers: {}, timeoutMs: 30_000 });
  if (reply.status >= 400) throw new Error(`${url} answers ${reply.status}`);
  return reply.text();
}

async function build(source: HtmlSource, fontSize?: number) {
  const [html, fonts] = await Promise.all([
    'url' in source ? fetchHtml(source.url) : source.html,
    loadFontFaces(),
  ]);
  return createHead({ fonts, fontSize }) + replaceLineFeeds(html, '<p/>');
}

/** The HTML of the page once it has loaded, or the error. */
export function useHtml(source: HtmlSource, fontSize?: number) {
  const { data, error, isLoading, retry } = useLoad(
    () => build(source, fontSize),
    JSON.stringify([source, fontSize]),
    { isFixed: true },
  );
  return { html: data, error: isLoading ? undefined : error, retry };
}
