import { send } from '@/platform/network/http';
import { loadFontFaces } from '@/platform/webPage/fontFaces';
import { useLoad } from '../useLoad';
import { replaceLineFeeds } from './lineFeeds';
import { createHead, type Frame } from './page';

export type HtmlSource = { readonly html: string } | { readonly url: string };

interface Look extends Pick<Frame, 'fontSize'> {
  readonly noAdditionalHTML?: boolean;
}

/** The URL may lead anywhere, so the request carries no credentials. */
async function fetchHtml(url: string) {
  if (!url) return '';
  const reply = await send({ method: 'GET', url, headers: {}, timeoutMs: 30_000 });
  if (reply.status >= 400) throw new Error(`${url} answers ${reply.status}`);
  return reply.text();
}

async function build(source: HtmlSource, { fontSize, noAdditionalHTML }: Look) {
  const [html, fonts] = await Promise.all([
    'url' in source ? fetchHtml(source.url) : source.html,
    noAdditionalHTML ? '' : loadFontFaces(),
  ]);
  const content = replaceLineFeeds(html, '<p/>');
  return noAdditionalHTML ? content : createHead({ fonts, fontSize }) + content;
}

/** The HTML of the page once it has loaded, or the error. */
export function useHtml(source: HtmlSource, look: Look) {
  const { data, error, isLoading, retry } = useLoad(
    () => build(source, look),
    JSON.stringify([source, look]),
  );
  return { html: data, error: isLoading ? undefined : error, retry };
}
