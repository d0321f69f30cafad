import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { askWhether } from '@/services/notices/ask';
import { behindSpinner } from '@/services/notices/overlays';
import type { Path, QueryOf } from '@/services/rest/endpoints';
import { getRequest, readKnownPage } from '@/services/rest/restClient';
import { countEdits } from './form/useEdit';
import { refresh } from './refresh';

/** What must not be created twice. */
export interface Creation<T> {
  /** Where one `useSubmit` sends several things: nothing is asked before another one of them. */
  readonly subject?: string;
  /** Whether the service has it. Without this, only the user can find out. */
  readonly look?: () => Promise<boolean | undefined>;
  /** Takes the place of a second sending, once the service turns out to have it. */
  readonly finish?: () => Promise<T>;
  /** Whether `finish` also sends what was changed since. */
  readonly sendsChanges?: boolean;
  /** Keeps a try whose outcome isn't known for longer than the form is open. */
  readonly memory?: EarlierTry;
}

export interface EarlierTry {
  current?: Pick<Creation<unknown>, 'subject' | 'look'> & {
    /** `countEdits` when it was sent, while its form is still open. */
    readonly edits?: number;
  };
}

type Row = Readonly<Record<string, unknown>>;

/** The service adds seconds to times. */
function isSame(stored: unknown, sent: unknown) {
  const [one, other] = [`${stored}`.trim(), `${sent}`.trim()];
  return one === other || (/^\d{4}-\d\d-\d\d/.test(other) && one.startsWith(other));
}

/** By its name or, within another value, by a path such as "items.0.name". */
const read = (row: Row, path: string) =>
  path.split('.').reduce<unknown>((value, name) => (value as Row | undefined)?.[name], row);

/** Whether a row has all of these values, as far as its list tells them. */
function resembles(row: Row, sent: Row) {
  const known = Object.entries(sent).filter(([path, value]) => value && read(row, path) !== undefined);
  return known.length > 0 && known.every(([path, value]) => isSame(read(row, path), value));
}

/** Most lists begin with what is new, and some end with it. */
const PAGES = 10;

/** The first row with these values in a list, as far as it says that there are more pages. */
export async function findListed<P extends Path>(path: P, query: QueryOf<P> | undefined, sent: object) {
  for (let page = 1; page <= PAGES; page++) {
    const { data } = await getRequest(path, { page, ...query } as QueryOf<P>, { quiet: true });
    const { items, meta } = readKnownPage(data);
    const found = items.find(row => resembles(row as Row, sent as Row));
    if (found || page >= Number(meta?.total_pages ?? 1)) return found;
  }
}

/** Undefined if there is nothing by which the row could be recognised. */
export async function isListed<P extends Path>(path: P, query: QueryOf<P> | undefined, sent: object) {
  if (Object.values(sent).some(Boolean)) return Boolean(await findListed(path, query, sent));
}

/**
 * After a try whose outcome isn't known: says what the service has, and asks whether to send again. Resolves to
 * undefined if neither that nor anything else is to be done, and the form keeps what it was changed to since then.
 */
export async function askAboutEarlierTry({ look, edits }: NonNullable<EarlierTry['current']>) {
  const { formatMessage } = getIntl();
  const isChanged = edits !== undefined && edits !== countEdits();
  const isThere = look && (await behindSpinner(look()).catch(() => undefined));
  // What is open may not show it yet.
  if (isThere) refresh();
  const found = isChanged ? Messages.earlier_try_outdated : Messages.earlier_try_found;
  const findings = isThere ? found : Messages.earlier_try_missing;
  const isWanted = await askWhether({
    title: formatMessage(Messages.announcement),
    content: formatMessage(isThere === undefined ? Messages.earlier_try_unknown : findings),
    leftButtonText: formatMessage(Messages.send_again),
    rightButtonText: formatMessage(isThere ? Messages.no : Messages.cancel),
    cancelable: false,
  });
  if (isWanted) return 'send';
  return isThere && !isChanged ? 'finish' : undefined;
}
