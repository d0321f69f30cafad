import { closeNotice } from '@/services/notices';
import type { BodyOf, Path, ReplyOf } from '@/services/rest/endpoints';
import { type ApiResponse, postRequest } from '@/services/rest/restClient';
import { isTold, isUnclear, markTold } from '@/services/rest/restError';
import { askHowToGoOn } from './askHowToGoOn';
import { findNew, type Place, type Row, readLatest } from './newRows';
import { findOpen, getTries, keyOf, noteMoney, recallMoney, type Try } from './openTries';

interface Options extends NonNullable<Parameters<typeof postRequest>[2]> {
  /** What people have filled in, if the body says more. */
  readonly content?: unknown;
  /** An answer without a record counts for none. */
  readonly needsRecord?: boolean;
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
    others.every(({ place }) => place?.isSent?.(row) === false);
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
  /** One that has arrived leaves those before it behind. */
  const close = (sent?: string) => {
    const past = allBut(sent).map(one => ({ ...one, isPast: true }));
    tries.set(key, past);
    return noteMoney(list);
  };
  /** Has to be settled before anything is sent: first one from before, and then what was sent here. */
  let earlier = tries.get(key)?.find(one => one.content === now) ?? findOpen(key);
  let error: unknown;
  for (;;) {
    const isRepeated = earlier?.content === now && Date.now() - earlier.sentAt < REPEATED_WITHIN_MS;
    const made = earlier && (await settle({ earlier, others: allBut(earlier.content), isRepeated, error }));
    if (made) await close(earlier?.content);
    if (made && isRepeated) {
      // It may still say that the network is too slow.
      closeNotice();
      return { data: made as ReplyOf<'POST', P> };
    }
    // What has come since the first of several tries may be from any of them.
    const latest = isRepeated ? earlier?.latest : await readLatest(list);
    const sentAt = Date.now();
    await noteMoney(list, { latest, sentAt });
    try {
      const reply = await postRequest(path, body, options);
      if (needsRecord && !reply.data) throw new Error('No record in the reply');
      await close(now);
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
