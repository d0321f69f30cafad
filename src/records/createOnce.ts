import { getIntl, type MessageEntry } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { closeNotice } from '@/services/notices';
import { askWhich } from '@/services/notices/ask';
import { withoutSpinner } from '@/services/notices/overlays';
import type { BodyOf, Path, ReplyOf } from '@/services/rest/endpoints';
import { type ApiResponse, postRequest } from '@/services/rest/restClient';
import { isTold, isUnclear, markTold } from '@/services/rest/restError';
import { findNew, type Place, type Row, readLatest } from './newRows';
import { findOpen, getTries, keyOf, noteMoney, PAID_WITHIN_MS, recallMoney, type Try } from './openTries';

interface Options extends NonNullable<Parameters<typeof postRequest>[2]> {
  /** What people have filled in, if the body says more. */
  readonly content?: unknown;
  /** An answer without a record counts for none. */
  readonly needsRecord?: boolean;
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

/** More would push the question out of sight. */
const MOST_NAMED = 3;

interface Named {
  readonly row: Row;
  readonly name: string;
}

/** Only people can tell which one is theirs, so each is a question of its own. Resolves to it, or to what comes next. */
async function askWhichIsTheirs(rows: readonly Named[], question: MessageEntry) {
  for (const { row, name } of rows) {
    const similar = getIntl().formatMessage(question, { name });
    const isLast = row === rows.at(-1)?.row;
    const isTheirs = await ask(similar, Messages.yes, isLast ? Messages.no_send : Messages.no, true);
    if (isTheirs === undefined) return 'stop';
    if (isTheirs) return row;
  }
  return 'send';
}

/** What to do after a try without an answer, as people see it. `found` is new in the list since, and `sent` is that try. */
async function askHowToGoOn({ place, latest, sentAt }: Try, found?: readonly Row[], sent?: Row) {
  const { formatMessage } = getIntl();
  const named = (found ?? []).flatMap((row): Named | [] => {
    const name = place?.nameOf?.(row) || row.name || row.title;
    return name ? { row, name } : [];
  });
  const names = named.slice(0, MOST_NAMED).map(({ name }) => name);
  const name = [...names, ...(named.length > MOST_NAMED ? ['…'] : [])].join('\n');
  const isMissing = found?.length === 0;
  if (isMissing && place?.isMoney && Date.now() - sentAt < PAID_WITHIN_MS) {
    const pending = formatMessage(Messages.earlier_try_pending);
    return (await ask(pending, Messages.look_again, Messages.close)) ? 'look' : 'stop';
  }
  if (!sent && name && latest === undefined) return askWhichIsTheirs(named, Messages.earlier_try_alike);
  if (!sent && name && (place?.isMoney || !place?.isSent))
    return askWhichIsTheirs(named, Messages.earlier_try_similar);
  const others = name ? Messages.earlier_try_other : Messages.earlier_try_unknown;
  const finding = isMissing ? Messages.earlier_try_missing : others;
  const content = formatMessage(sent ? Messages.earlier_try_found : finding, { name });
  return (await ask(content, Messages.send, Messages.cancel)) ? 'send' : 'stop';
}

/** So long after a try without an answer, the same may well be meant as a second one. */
const REPEATED_WITHIN_MS = 60 * 60_000;

interface Unsettled {
  readonly earlier: Try;
  /** What is new in the list may be theirs. */
  readonly others: readonly Try[];
  /** Whether the same is being sent now. */
  readonly isRepeated: boolean;
  /** With which it has failed, if that was just now. It is all that is known if the list doesn't tell. */
  readonly error?: unknown;
}

const idsIn = (rows?: readonly Row[]) => rows && String(rows.map(({ id }) => id));

/**
 * Resolves to what an earlier try has made, if that is known. Unless the same is being sent now, people decide whether
 * this goes out as well, and are asked again if something has arrived while they read.
 */
async function settle({ earlier, others, isRepeated, error }: Unsettled): Promise<Row | undefined> {
  async function look() {
    const rows = await findNew(earlier).catch(reason => {
      // What is sent again may stand there already.
      throw isRepeated && !isTold(reason) ? new Error(reason.message) : reason;
    });
    if (!rows && error) throw error;
    return rows;
  }
  const isIts = (row: Row) =>
    earlier.latest !== undefined &&
    earlier.place?.isSent?.(row) &&
    others.every(({ isPast, place }) => isPast || place?.isSent?.(row) === false);
  let found = await look();
  let made: Row | undefined;
  for (;;) {
    made ??= found?.find(isIts);
    if (made && isRepeated) return made;
    const decision = await askHowToGoOn(earlier, found, made);
    if (decision === 'stop') throw markTold(new Error('Not sent again'));
    if (typeof decision === 'object') {
      made = decision;
      continue;
    }
    const seen = found;
    found = await look();
    if (decision === 'send' && idsIn(found) === idsIn(seen)) return made;
  }
}

/**
 * Creates one record, although the service can't tell a second try from a second record:
 *
 * 1. Before anything is sent, the highest id is noted of the list in which the record will appear.
 * 2. If no clear answer comes, a row with a higher id stands for the answer, if only this try can have made it.
 * 3. Otherwise people are asked, with what was found. Until it is settled, whatever is to be added to that list, from
 *    whatever form, waits for that question.
 */
export async function createOnce<P extends Path<'POST'>, L extends Path>(
  path: P,
  body: BodyOf<'POST', P>,
  place?: Place<L>,
  { content = body, needsRecord, ...options }: Options = {},
): Promise<ApiResponse<ReplyOf<'POST', P>>> {
  const list = place as Place<Path> | undefined;
  const key = list ? keyOf(list) : path;
  const now = JSON.stringify(content);
  const tries = getTries();
  await recallMoney(list);
  const allBut = (sent?: string) => (tries.get(key) ?? []).filter(one => one.content !== sent);
  /** Has to be settled before anything is sent: first one from before, and then what was sent here. */
  let earlier = tries.get(key)?.find(one => one.content === now) ?? findOpen(key);
  let error: unknown;
  for (;;) {
    if (earlier) {
      const isRepeated = earlier.content === now && Date.now() - earlier.sentAt < REPEATED_WITHIN_MS;
      const made = await settle({ earlier, others: allBut(earlier.content), isRepeated, error });
      if (made) {
        tries.set(key, allBut(earlier.content));
        earlier = undefined;
        await noteMoney(list);
      }
      if (made && isRepeated) {
        // It may still say that the network is too slow.
        closeNotice();
        return { data: made as ReplyOf<'POST', P> };
      }
    }
    // What was there before the earlier try tells as well what has come since.
    const latest = (await readLatest(list)) ?? earlier?.latest;
    const sentAt = Date.now();
    await noteMoney(list, { latest, sentAt });
    try {
      const reply = await postRequest(path, body, options);
      if (needsRecord && !reply.data) throw new Error('No record in the reply');
      const past = allBut(now).map(one => ({ ...one, isPast: true }));
      tries.set(key, past);
      await noteMoney(list);
      return reply;
    } catch (reason) {
      if (!isUnclear(reason)) {
        await noteMoney(list);
        throw reason;
      }
      earlier = { content: now, sentAt, place: list, latest };
      tries.set(key, [earlier, ...allBut(now)]);
      error = reason;
    }
  }
}
