import { links } from '../links';

const isWebAddress = (text: unknown): text is string =>
  typeof text === 'string' && /^(https?|ftp):\/\/./i.test(text);

interface Parcel {
  readonly link?: unknown;
  readonly message?: unknown;
}

/** A page with its own scripts may send anything. */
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

export function receive(text: unknown, onMessage: (message: unknown) => void) {
  const { link, message } = unpack(text);
  if (link !== undefined) openLink(link);
  if (message !== undefined) onMessage(message);
}
