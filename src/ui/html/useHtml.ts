import { send } from '@/platform/http';
import { loadFontFaces } from '@/platform/webPage/fontFaces';
import { useLoad } from '../useLoad';
import { replaceLineFeeds } from './lineFeeds';
import { createHead, type Frame } from './page';

export type HtmlSource = { readonly html: string } | { readonly url: string };

interface Look extends Pick<Frame, 'fontSize'> {
  readonly noAdditionalHTML?: boolean;
}

/** The address may lead anywhere: nothing of the sign-in goes there. */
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

/** The page's content once it is there, or why it isn't. */
export function useHtml(source: HtmlSource, look: Look) {
  const { data, isLoading, retry } = useLoad<{ readonly html?: string; readonly error?: unknown }>(
    () =>
      build(source, look).then(
        html => ({ html }),
        error => ({ error }),
      ),
    JSON.stringify([source, look]),
  );
  return { html: data?.html, error: isLoading ? undefined : data?.error, retry };
}
