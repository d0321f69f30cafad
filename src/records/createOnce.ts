import { closeNotice } from '@/services/notices';
import { tellFailure } from '@/services/notices/failures';
import { Left, LONG_MS, orLeave } from '@/services/notices/overlays';
import type { BodyOf, Path, ReplyOf } from '@/services/rest/endpoints';
import { type ApiResponse, postRequest } from '@/services/rest/restClient';
import { isTold, isUnclear, markTold } from '@/services/rest/restError';
import { askAboutOthers, askHowToGoOn } from './askHowToGoOn';
import { findNew, type Noted, type Place, type Row, readLatest } from './newRows';
import { findOpen, getTries, keyOf, noteMoney, recallMoney, type Try } from './openTries';
import { refresh } from './refresh';

interface Options extends NonNullable<Parameters<typeof postRequest>[2]> {
  /** What people have filled in, if the body says more. */
  readonly content?: unknown;
  /** An answer without a record counts for none. */
  readonly needsRecord?: boolean;
}

/** What is given up sooner may still arrive, after people have sent it again. */
const ANSWER_MS = 60_000;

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

/** Whether a row is what this try has made. Others can look the same. */
const isFrom =
  ({ place, latest }: Noted, others: readonly Try[]) =>
  (row: Row) =>
    latest !== undefined &&
    place?.isSent?.(row) &&
    others.every(other => other.place?.isSent?.(row) === false);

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
  let found = await look();
  let made: Row | undefined;
  for (;;) {
    made ??= found?.find(isFrom(earlier, others));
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

/** The answer or, if that takes long, what the call has made: an answer can also be lost unnoticed. */
function orFound<T>(call: Promise<ApiResponse<T>>, sent: Try, others: readonly Try[]) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const found = new Promise<ApiResponse<T>>(resolve => {
    async function look() {
      const rows = await findNew(sent).catch(() => undefined);
      const made = rows?.find(isFrom(sent, others));
      if (made) resolve({ data: made as T });
    }
    timer = setTimeout(look, LONG_MS);
  });
  return Promise.race([call, found]).finally(() => clearTimeout(timer));
}

/**
 * Creates one record, although the service can't tell a second try from a second record:
 *
 * 1. Before anything is sent, the highest id is noted of the list in which the record will appear.
 * 2. The service has a minute to answer, and people needn't wait for it. If no clear answer comes, a row with a higher id
 *    stands for it, if only this try can have made that row.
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
  const findEarlier = () => tries.get(key)?.find(one => one.content === now) ?? findOpen(key);
  const left = findEarlier();
  if (left?.call) await orLeave(Promise.allSettled([left.call]), left.sentAt);
  /** Has to be settled before anything is sent: first one from before, and then what was sent here. */
  let earlier = findEarlier();
  let error: unknown;
  if (!earlier) await askAboutOthers(list);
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
    const call = postRequest(path, body, { answerMs: ANSWER_MS, ...options });
    const sent = { content: now, sentAt, call, place: list, latest };
    try {
      const reply = await orLeave(orFound(call, sent, allBut(now)));
      if (needsRecord && !reply.data) throw new Error('No record in the reply');
      await close(now);
      return reply;
    } catch (reason) {
      if (!isUnclear(reason)) {
        await noteMoney(list);
        throw reason;
      }
      earlier = sent;
      tries.set(key, [sent, ...allBut(now)]);
      if (reason instanceof Left) {
        // Its list may be open by then, and nobody else hears of a refusal.
        call.then(refresh, late => {
          if (isUnclear(late)) return;
          tries.set(key, allBut(now));
          tellFailure(late);
          return noteMoney(list);
        });
        throw reason;
      }
      error = reason;
    }
  }
}
