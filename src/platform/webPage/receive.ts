import { links } from '../links';

const isWebAddress = (text: unknown): text is string =>
  typeof text === 'string' && /^(https?|ftp):\/\/./i.test(text);

interface Parcel {
  readonly link?: unknown;
  readonly message?: unknown;
}

/** A page with scripts of its own may post anything. */
function unpack(text: unknown): Parcel {
  try {
    return Object(JSON.parse(String(text)));
  } catch {
    return {};
  }
}

/** Links to anything but the web do nothing. */
export function openLink(address: unknown) {
  if (isWebAddress(address)) void links.open(address);
}

export function receive(text: unknown, onMessage: (message: unknown) => void) {
  const { link, message } = unpack(text);
  if (link !== undefined) openLink(link);
  if (message !== undefined) onMessage(message);
}
