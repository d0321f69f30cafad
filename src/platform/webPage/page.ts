/** What a script in the page talks to the app with. */
export interface Bridge {
  tell(message: unknown): void;
  hear(listener: (message: never) => void): void;
}

export interface PageSource {
  readonly html: string;
  /** From `callInPage`. */
  readonly script: string;
  /** Whether the scripts within the HTML run too: never where people have written it. */
  readonly runsAll?: boolean;
}

declare global {
  interface Window {
    /** Only on phones. */
    readonly ReactNativeWebView?: { postMessage(text: string): void };
  }
}

// Functions that run in a page are sent there as text, so they know nothing from outside but their arguments.
// Phones keep the text of a function only if it says 'show source'.

const toSource = (value: unknown) =>
  typeof value === 'function' ? `(${value})` : JSON.stringify(value).replaceAll('<', '\\u003c');

/** The text of a call that is made once the page stands. Among the arguments may be functions of the same kind. */
export const callInPage = <A extends readonly unknown[]>(
  run: (bridge: Bridge, ...rest: A) => void,
  ...rest: A
) => `bridge => (${run})(${['bridge', ...rest.map(toSource)]})`;

function connect(followsLinks: boolean): Bridge {
  'show source';
  const phone = window.ReactNativeWebView;
  const post = (parcel: object) => {
    if (phone) phone.postMessage(JSON.stringify(parcel));
    else parent.postMessage(JSON.stringify(parcel), '*');
  };
  addEventListener('click', event => {
    const link = event.target instanceof Element ? event.target.closest<HTMLElement>('[href]') : null;
    const address = link?.getAttribute('href');
    const isWithin = address?.startsWith('#');
    if (!address || link?.isContentEditable || (followsLinks && !isWithin)) return;
    event.preventDefault();
    if (!isWithin) return post({ link: address });
    // By itself a browser would load the app into the frame: the page has no address but that of the one around it.
    const name = decodeURIComponent(address.slice(1));
    (document.getElementById(name) ?? document.getElementsByName(name)[0])?.scrollIntoView();
  });
  return {
    tell: message => post({ message }),
    hear: listener =>
      addEventListener('message', ({ source, data }) => {
        // Frames within the page can post too.
        if (source === (phone ? null : parent)) listener(data as never);
      }),
  };
}

/** What was stored before the app started can't hold it. */
const nonce = Math.random().toString(36).slice(2);

const onlyOwnScripts = `<meta http-equiv="Content-Security-Policy" content="script-src 'nonce-${nonce}'; object-src 'none'">`;

/** One of these could lead the page to another site by itself. */
const stay = (html: string) => html.replace(/<meta/gi, '<x-meta');

/** The script stands first: HTML that leaves something open could swallow it. */
export const buildPage = ({ html, script, runsAll }: PageSource, followsLinks = false) => `<!DOCTYPE html>
<meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
${runsAll ? '' : onlyOwnScripts}
<script nonce="${nonce}">{
  const bridge = (${connect})(${followsLinks});
  addEventListener('DOMContentLoaded', () => (${script})(bridge));
}</script>
${runsAll ? html : stay(html)}`;
