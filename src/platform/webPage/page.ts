/** Connects a script in the page with the app. */
export interface Bridge {
  tell(message: unknown): void;
  hear(listener: (message: never) => void): void;
}

export interface PageSource {
  readonly html: string;
  /** Made by `callInPage`. */
  readonly script: string;
  /** Whether scripts in the HTML may run too. Never set this for HTML that users have written. */
  readonly runsAll?: boolean;
}

declare global {
  interface Window {
    /** Only on phones. */
    readonly ReactNativeWebView?: { postMessage(text: string): void };
  }
}

type Sent = (...given: never[]) => unknown;

/**
 * Functions that run in a page are sent there as text, so they can use nothing but their arguments. Phones only keep
 * the text of a function if it says 'show source'.
 */
function toText(run: Sent) {
  const text = `(${run})`;
  // Built for browsers, functions no longer say so, and need not.
  if (process.env.NODE_ENV !== 'production' && !text.includes('show source'))
    throw new Error(`Phones lose the text of ${run.name}`);
  return text;
}

const toSource = (value: unknown) =>
  typeof value === 'function' ? toText(value as Sent) : JSON.stringify(value).replaceAll('<', '\\u003c');

/**
 * The text of a function call, which runs when the page has been loaded. Arguments can be functions too, with
 * the same restrictions.
 */
export const callInPage = <A extends readonly unknown[]>(
  run: (bridge: Bridge, ...rest: A) => void,
  ...rest: A
) => `bridge => ${toText(run)}(${['bridge', ...rest.map(toSource)]})`;

function connect(key: string, followsLinks: boolean): Bridge {
  'show source';
  const phone = window.ReactNativeWebView;
  const post = (parcel: object) => {
    const text = JSON.stringify(Object.assign({ key }, parcel));
    if (phone) phone.postMessage(text);
    else parent.postMessage(text, '*');
  };
  addEventListener('click', event => {
    // The target itself can be the host of a shadow tree that contains the link.
    const link = event
      .composedPath()
      .find((node): node is HTMLElement => node instanceof Element && node.matches(':any-link'));
    const address = link?.getAttribute('href') ?? link?.getAttribute('xlink:href');
    // Below the page's own address there is nothing.
    const leadsOn = () => !address || new URL(address, location.href).origin !== origin;
    if (followsLinks && leadsOn()) return;
    if (!address || link?.isContentEditable) {
      // Some links can't be seen from here, for example in closed shadow trees. Phones ask the app before they
      // follow one. In a browser, the app only notices it once this page is complete.
      if (!phone && document.readyState !== 'complete') event.preventDefault();
      return;
    }
    event.preventDefault();
    if (!address.startsWith('#')) return post({ link: address });
    // Without this, a browser would load the app into the frame, because the page's address is that of the
    // page around it.
    const name = decodeURIComponent(address.slice(1));
    (document.getElementById(name) ?? document.getElementsByName(name)[0])?.scrollIntoView();
  });
  return {
    tell: message => post({ message }),
    hear: listener =>
      addEventListener('message', ({ source, data }) => {
        // Ignores messages from frames within the page.
        if (source === (phone ? null : parent)) listener(data as never);
      }),
  };
}

/** A page of any other site could pass for the app, and ask for a password. */
const films = 'https://www.youtube.com https://www.youtube-nocookie.com https://player.vimeo.com';

const onlyOwnScripts = (key: string) =>
  `<meta http-equiv="Content-Security-Policy" content="script-src 'nonce-${key}'; frame-src ${films}; object-src 'none'; form-action 'none'">`;

/** Disables meta tags, which could redirect the page to another site. */
const stay = (html: string) => html.replace(/<meta/gi, '<x-meta');

/**
 * The script comes first, because HTML with an unclosed tag could swallow it. The key is random: no stored HTML
 * can contain it, and no frame within the page can read it.
 */
export const buildPage = (
  { html, script, runsAll }: PageSource,
  key: string,
  followsLinks = false,
) => `<!DOCTYPE html>
<meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
${runsAll ? '' : onlyOwnScripts(key)}
<script nonce="${key}">{
  const bridge = (${connect})('${key}', ${followsLinks});
  addEventListener('DOMContentLoaded', () => (${script})(bridge));
}</script>
${runsAll ? html : stay(html)}`;
