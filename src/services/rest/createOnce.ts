import { getIntl, type MessageEntry } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { storage } from '@/platform/storage';
import { type Id, selectors } from '@/state';
import { closeNotice } from '../notices';
import { askWhich } from '../notices/ask';
import { withoutSpinner } from '../notices/overlays';
import { notify } from '../reporting/crashReporter';
import { getSession } from '../session';
import { StorageKeys } from '../storageKeys';
import { getStore } from '../store';
import { type BodyOf, type Path, type QueryOf, type ReplyOf, type RowOf, uncheckedPath } from './endpoints';
import { type Query, withQuery } from './query';
import { type ApiResponse, getRequest, type PagedList, postRequest, readPage } from './restClient';
import { isTold, isUnclear, isWithoutNetwork, markTold } from './restError';

type Known<Row> = [Row] extends [never] ? false : [Row] extends [{ readonly id: Id }] ? true : false;
/** The records of a list, also if they come in groups. */
type Listed<Reply, Row = RowOf<Reply>> = Known<RowOf<Row>> extends true ? RowOf<Row> : Row;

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
  /**
   * Whether a row is what was sent. It has to be the same in all by which people tell such records apart: others add to
   * the same list. Without this nobody can know, and people are asked about all that is new.
   */
  isSent?(row: Listed<ReplyOf<'GET', L>>): boolean;
  /** What people call a row that has neither a name nor a title. */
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
  readonly title?: string;
}

interface Try {
  /** Undefined if another one was under way: what arrives could be either. */
  readonly content?: string;
  readonly sentAt: number;
  readonly place?: Place<Path>;
  /** The highest id before it was sent. Undefined if the service hasn't told. */
  readonly latest?: number;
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

/** What has come since. Undefined if the service doesn't tell. */
async function findNew({ place, latest }: Pick<Try, 'place' | 'latest'>) {
  const rows = place && latest !== undefined ? await read(place) : undefined;
  return rows?.filter(({ id }) => Number(id) > Number(latest));
}

/** Notes what is there now. The result tells whether something has come since. */
export async function watch(place: Place<Path>) {
  const latest = await readLatest(place);
  return async () => Boolean((await findNew({ place, latest }))?.length);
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
    open.set(keyOf(place), { sentAt, latest, place: { ...place, isSent: undefined } });
}

/** Whether the outcome of an earlier sum isn't known. */
export async function isUnsettled(place: Place<Path>) {
  await recallMoney(place);
  return triesOf(getSession()).has(keyOf(place));
}

/** Going back leaves the question without an answer, if that is allowed. */
const ask = (content: string, yes: MessageEntry, no: MessageEntry, cancelable = false) =>
  withoutSpinner(() =>
    askWhich({
      title: getIntl().formatMessage(Messages.announcement),
      content,
      leftButtonText: getIntl().formatMessage(yes),
      rightButtonText: getIntl().formatMessage(no),
      cancelable,
    }),
  );

/** What to do after a try without an answer, as people see it. `found` is new in the list since, and `sent` is that try. */
async function askHowToGoOn({ place, sentAt }: Try, found?: readonly Row[], sent?: Row) {
  const { formatMessage } = getIntl();
  const name = (found ?? []).flatMap(row => place?.nameOf?.(row) || row.name || row.title || []).join('\n');
  const isMissing = found?.length === 0;
  if (isMissing && place?.isMoney && Date.now() - sentAt < PAID_WITHIN_MS) {
    const pending = formatMessage(Messages.earlier_try_pending);
    return (await ask(pending, Messages.look_again, Messages.close)) ? 'look' : 'stop';
  }
  if (!sent && name && (place?.isMoney || !place?.isSent)) {
    const similar = formatMessage(Messages.earlier_try_similar, { name });
    const isTheirs = await ask(similar, Messages.yes, Messages.no_send, true);
    if (isTheirs === undefined) return 'stop';
    return isTheirs ? 'known' : 'send';
  }
  const others = name ? Messages.earlier_try_other : Messages.earlier_try_unknown;
  const finding = isMissing ? Messages.earlier_try_missing : others;
  const content = formatMessage(sent ? Messages.earlier_try_found : finding, { name });
  return (await ask(content, Messages.send, Messages.cancel)) ? 'send' : 'stop';
}

/**
 * Resolves to what an earlier try has made, if anything. Unless that is what is sent now, people decide whether this one
 * goes out as well, and are asked again if something has arrived while they read.
 */
async function settle(earlier: Try, now: string) {
  let known: Row | undefined;
  let agreed: string | undefined = 'nothing';
  for (;;) {
    const found = await findNew(earlier);
    const sent = known ?? found?.find(row => earlier.place?.isSent?.(row));
    const finding = found && String(found.map(({ id }) => id));
    if ((sent && earlier.content === now) || agreed === finding) return sent;
    const decision = await askHowToGoOn(earlier, found, sent);
    if (decision === 'stop') throw markTold(new Error('Not sent again'));
    if (decision === 'known') known = found?.[0];
    if (decision === 'send') agreed = finding;
  }
}

/**
 * Creates one record, although the service can't tell a second try from a second record:
 *
 * 1. Before anything is sent, the highest id is noted of the list in which the record will appear.
 * 2. If no clear answer comes, a row with a higher id stands for the answer, if it is what was sent.
 * 3. Otherwise people are asked, with what was found. Until it is settled, whatever is to be added to that list, from
 *    whatever form, waits for that question.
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
    const made = earlier && (await settle(earlier, now));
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
      const lost = { content: isAlone ? now : undefined, sentAt, place: list, latest };
      open.set(key, lost);
      // Where the list doesn't tell, only people can find out.
      if (!(await findNew(lost).catch(() => undefined))) throw error;
    }
  }
}
