import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { storage } from '@/platform/storage';
import { type Id, selectors } from '@/state';
import { closeNotice } from '../notices';
import { askWhether } from '../notices/ask';
import { withoutSpinner } from '../notices/overlays';
import { notify } from '../reporting/crashReporter';
import { getSession } from '../session';
import { StorageKeys } from '../storageKeys';
import { getStore } from '../store';
import { type BodyOf, type Path, type QueryOf, type ReplyOf, type RowOf, uncheckedPath } from './endpoints';
import { type Query, withQuery } from './query';
import { type ApiResponse, getRequest, type PagedList, postRequest, readPage } from './restClient';
import { isTold, isUnclear, isWithoutNetwork, markTold } from './restError';

/** The rows of a list, also if they come in groups. */
type Listed<Reply, Row = RowOf<Reply>> = [RowOf<Row>] extends [never] ? Row : RowOf<Row>;

/** The list in which a new record appears. */
export interface Place<L extends Path> {
  readonly path: L;
  readonly query?: QueryOf<L>;
  /** Finds the record in a long list, but depends on what was filled in. */
  readonly search?: QueryOf<L>;
  /** Where the record may have moved by the next try, as changes to the query. */
  readonly later?: readonly QueryOf<L>[];
  /** Its rows are lists themselves: those of the days, or of the states. */
  readonly isGrouped?: boolean;
  /** Tells the record from what others add to the same list. */
  isOwn?(row: Listed<ReplyOf<'GET', L>>): boolean;
  /** What people call a row that has no name. */
  nameOf?(row: Listed<ReplyOf<'GET', L>>): string;
  /** What a screen shows of the list already. It then needn't be read before something is sent. */
  readonly shown?: readonly { readonly id?: Id }[];
  /**
   * Nothing is sent that couldn't be found again, an answer without a record counts for none, and while whoever pays
   * may still be at it, it can't be sent again.
   */
  readonly isMoney?: boolean;
}

interface Options extends NonNullable<Parameters<typeof postRequest>[2]> {
  /** What people have filled in, if the body says more. */
  readonly content?: unknown;
}

interface Row {
  readonly id?: Id;
  readonly name?: string;
}

interface Found {
  /** The new record, if it is there so far. */
  readonly own?: Row;
  /** Else what has come in its place. */
  readonly other?: Row & { readonly called: string };
}

interface Try {
  /** Undefined if another one was under way: what arrives could be either. */
  readonly content?: string;
  readonly sentAt: number;
  /** Undefined if the service doesn't tell. */
  readonly look: () => Promise<Found | undefined>;
}

/** Those whose outcome isn't known, by session and list. They outlive their forms. */
const tries = new WeakMap<object, Map<string, Try>>();

function triesOf(session: object) {
  const open = tries.get(session) ?? new Map<string, Try>();
  tries.set(session, open);
  return open;
}

const keyOf = ({ path, query }: Pick<Place<Path>, 'path' | 'query'>) => withQuery(path, query as Query);

/** Each row of a list that comes in groups is a list itself. */
const rowsOf = (data: unknown, isGrouped = false): readonly Row[] => {
  const rows = readPage(data as readonly Row[] | undefined).items.filter(Boolean);
  return isGrouped ? rows.flatMap(group => rowsOf(group)) : rows;
};

/** Most lists begin with what is new, and some end with it. Undefined if the service doesn't tell. */
async function read({
  path,
  query,
  search,
  later = [],
  isGrouped,
  isMoney,
}: Place<Path>): Promise<readonly Row[] | undefined> {
  const options = { quiet: true, areListsIndexed: true };
  async function loadEnds(change?: object) {
    const load = async (page: number) => {
      const asked = { ...query, ...search, ...change, page } as Query;
      return (await getRequest(uncheckedPath<Partial<PagedList<Row>>>(path), asked, options)).data;
    };
    const first = await load(1);
    const last = Number(first?.meta?.total_pages ?? 1);
    return first && [first, last > 1 ? await load(last) : undefined];
  }
  try {
    const lists = await Promise.all([undefined, ...later].map(loadEnds));
    if (lists.every(Boolean)) return lists.flat().flatMap(page => rowsOf(page, isGrouped));
  } catch (error) {
    // Without a network or a session, nothing else would arrive either.
    if (isMoney || isTold(error) || isWithoutNetwork(error)) throw error;
  }
}

/** The highest id that is there now. Rows move up from pages that weren't read, so an unknown id isn't enough. */
async function readLatest(place?: Place<Path>) {
  const rows = place && (place.shown ?? (await read(place)));
  return rows && Math.max(0, ...rows.map(({ id }) => Number(id) || 0));
}

/** Finds what has come after that id. */
function lookBeyond(latest?: number, place?: Place<Path>): Try['look'] {
  if (!place || latest === undefined) return async () => undefined;
  return async () => {
    const rows = (await read(place))?.filter(({ id }) => Number(id) > latest);
    const own = rows?.find(row => place.isOwn?.(row) ?? true);
    const [other] = own ? [] : (rows ?? []);
    return rows && { own, other: other && { ...other, called: place.nameOf?.(other) ?? other.name ?? '' } };
  };
}

/** Notes what is there now. The result finds what is new. */
export async function watch(place?: Place<Path>) {
  const look = lookBeyond(await readLatest(place), place);
  return async () => (await look())?.own;
}

/** So long after it was asked for, nobody pays out a sum any more. */
const PAID_WITHIN_MS = 5 * 60_000;

function ownerOf(place: Place<Path>) {
  const { user_id, shop_id } = selectors.getUserOrganization(getStore().getState()) ?? {};
  return [user_id, shop_id, keyOf(place)].join(' ');
}

/**
 * Notes on the device which sum is under way, or that none is: people may open the app anew while somebody is still
 * paying. What they have filled in isn't kept.
 */
async function noteMoney(place?: Place<Path>, sent?: { readonly latest?: number; readonly sentAt: number }) {
  if (!place?.isMoney) return;
  const note = JSON.stringify({ ...sent, owner: ownerOf(place) });
  const { SENT_MONEY } = StorageKeys;
  // Without a note, all that is lost is the memory of a restart.
  await (sent ? storage.setItem(SENT_MONEY, note) : storage.removeItem(SENT_MONEY)).catch(notify);
}

async function recallMoney(place?: Place<Path>) {
  const open = triesOf(getSession());
  if (!place?.isMoney || open.has(keyOf(place))) return;
  const { owner, latest, sentAt } = JSON.parse((await storage.getItem(StorageKeys.SENT_MONEY)) ?? '{}');
  const isRecent = Math.abs(Date.now() - sentAt) < PAID_WITHIN_MS;
  if (isRecent && owner === ownerOf(place))
    open.set(keyOf(place), { sentAt, look: lookBeyond(latest, { ...place, isOwn: undefined }) });
}

/** Whether the outcome of an earlier sum isn't known. */
export async function isUnsettled(place: Place<Path>) {
  await recallMoney(place);
  return triesOf(getSession()).has(keyOf(place));
}

function nameFinding(found?: Found) {
  if (!found) return Messages.earlier_try_unknown;
  if (found.own) return Messages.earlier_try_found;
  return found.other?.called ? Messages.earlier_try_other : Messages.earlier_try_missing;
}

function askWhetherToSend(found?: Found) {
  const { formatMessage } = getIntl();
  return askWhether({
    title: formatMessage(Messages.announcement),
    content: formatMessage(nameFinding(found), { name: found?.other?.called ?? '' }),
    leftButtonText: formatMessage(Messages.send),
    rightButtonText: formatMessage(Messages.cancel),
    cancelable: false,
  });
}

function askWhetherToLook() {
  const { formatMessage } = getIntl();
  return askWhether({
    title: formatMessage(Messages.announcement),
    content: formatMessage(Messages.earlier_try_pending),
    leftButtonText: formatMessage(Messages.look_again),
    rightButtonText: formatMessage(Messages.close),
    cancelable: false,
  });
}

/**
 * Resolves to what an earlier try has made, if anything. Unless that is what is sent now, people decide whether this one
 * goes out as well, and are asked again if something has arrived while they read.
 */
async function settle({ content, sentAt, look }: Try, now: string, isMoney = false) {
  let agreed: unknown = 'nothing';
  for (;;) {
    const found = await look();
    const { own, other } = found ?? {};
    const finding = found && ((own ?? other)?.id ?? null);
    if ((own && content === now) || agreed === finding) return own;
    const isPending = isMoney && !own && Date.now() - sentAt < PAID_WITHIN_MS;
    const isWanted = await withoutSpinner(isPending ? askWhetherToLook : () => askWhetherToSend(found));
    if (!isWanted) throw markTold(new Error('Not sent again'));
    if (!isPending) agreed = finding;
  }
}

/**
 * Creates one record, although the service can't tell a second try from a second record. Ids decide:
 *
 * 1. Before anything is sent, the highest id is noted of the list in which the record will appear.
 * 2. If no clear answer comes, a higher one is the record, and stands for the answer.
 * 3. If there is none, the try is kept. Whatever is to be added to that list next, from whatever form, waits until the
 *    list was read once more, and people were asked.
 */
export async function createOnce<P extends Path<'POST'>, L extends Path>(
  path: P,
  body: BodyOf<'POST', P>,
  place?: Place<L>,
  { content = body, ...options }: Options = {},
): Promise<ApiResponse<ReplyOf<'POST', P>>> {
  const open = triesOf(getSession());
  const list = place as Place<Path> | undefined;
  const key = list ? keyOf(list) : path;
  const now = JSON.stringify(content);
  await recallMoney(list);
  for (;;) {
    const earlier = open.get(key);
    const made = earlier && (await settle(earlier, now, list?.isMoney));
    if (made) {
      open.delete(key);
      await noteMoney(list);
    }
    if (made && earlier.content === now) {
      // It may still say that the network is too slow.
      closeNotice();
      return { data: made as ReplyOf<'POST', P> };
    }
    const isAlone = (open.get(key)?.content ?? now) === now;
    const latest = await readLatest(list);
    const look = lookBeyond(latest, list);
    const sentAt = Date.now();
    await noteMoney(list, { latest, sentAt });
    try {
      const reply = await postRequest(path, body, options);
      if (list?.isMoney && !reply.data) throw new Error('No record in the reply');
      open.delete(key);
      await noteMoney(list);
      return reply;
    } catch (error) {
      if (!isUnclear(error)) {
        await noteMoney(list);
        throw error;
      }
      open.set(key, { content: isAlone ? now : undefined, sentAt, look });
      // Where the list doesn't tell, only people can find out.
      if ((await look().catch(() => undefined)) === undefined) throw error;
    }
  }
}
