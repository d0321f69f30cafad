import { links } from '../links';

const isWebAddress = (text: unknown): text is string =>
  typeof text === 'string' && /^(https?|ftp):\/\/./i.test(text);

interface Parcel {
  readonly key?: unknown;
  readonly link?: unknown;
  readonly message?: unknown;
}

/** On phones, frames within the page can send anything too. */
function unpack(text: unknown): Parcel {
  try {
    return Object(JSON.parse(String(text)));
  } catch {
    return {};
  }
}

/** Ignores links to anything but the web. */
export function openLink(address: unknown) {
  if (isWebAddress(address)) void links.open(address);
}

/** Accepts only what the page's own script has signed with the page's key. */
export function receive(text: unknown, pageKey: string, onMessage: (message: unknown) => void) {
  const { key, link, message } = unpack(text);
  if (key !== pageKey) return;
  if (link !== undefined) openLink(link);
  if (message !== undefined) onMessage(message);
}
