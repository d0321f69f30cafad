import { getIntl, type MessageEntry } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { closeNotice } from '@/services/notices';
import { askWhich } from '@/services/notices/ask';
import { withoutSpinner } from '@/services/notices/overlays';
import type { BodyOf, Path, ReplyOf } from '@/services/rest/endpoints';
import { type ApiResponse, postRequest } from '@/services/rest/restClient';
import { isUnclear, markTold } from '@/services/rest/restError';
import { findNew, type Place, type Row, readLatest } from './newRows';
import { getTries, keyOf, noteMoney, PAID_WITHIN_MS, recallMoney, type Try } from './openTries';

interface Options extends NonNullable<Parameters<typeof postRequest>[2]> {
  /** What people have filled in, if the body says more. */
  readonly content?: unknown;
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
async function askWhichIsTheirs(rows: readonly Named[]) {
  for (const { row, name } of rows) {
    const similar = getIntl().formatMessage(Messages.earlier_try_similar, { name });
    const isLast = row === rows.at(-1)?.row;
    const isTheirs = await ask(similar, Messages.yes, isLast ? Messages.no_send : Messages.no, true);
    if (isTheirs === undefined) return 'stop';
    if (isTheirs) return row;
  }
  return 'send';
}

/** What to do after a try without an answer, as people see it. `found` is new in the list since, and `sent` is that try. */
async function askHowToGoOn({ place, sentAt }: Try, found?: readonly Row[], sent?: Row) {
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
  if (!sent && name && (place?.isMoney || !place?.isSent)) return askWhichIsTheirs(named);
  const others = name ? Messages.earlier_try_other : Messages.earlier_try_unknown;
  const finding = isMissing ? Messages.earlier_try_missing : others;
  const content = formatMessage(sent ? Messages.earlier_try_found : finding, { name });
  return (await ask(content, Messages.send, Messages.cancel)) ? 'send' : 'stop';
}

/** So long after a try without an answer, the same may well be meant as a second one. */
const REPEATED_WITHIN_MS = 60 * 60_000;

/**
 * Finds out what has become of an earlier try. It `isFound` if it has made something, which is the `answer` to what is
 * sent now if that is the same. Otherwise people decide whether this one goes out as well, and are asked again if
 * something has arrived while they read.
 */
async function settle(
  earlier: Try,
  now: string,
): Promise<{ readonly isFound: boolean; readonly answer?: Row }> {
  const isRepeated = earlier.content === now && Date.now() - earlier.sentAt < REPEATED_WITHIN_MS;
  let known: Row | undefined;
  let agreed: string | undefined = 'nothing';
  for (;;) {
    const found = await findNew(earlier);
    const sent = known ?? found?.find(row => earlier.place?.isSent?.(row));
    if (sent && isRepeated) return { isFound: true, answer: sent };
    const finding = found && String(found.map(({ id }) => id));
    if (agreed === finding) return { isFound: Boolean(sent) };
    const decision = await askHowToGoOn(earlier, found, sent);
    if (decision === 'stop') throw markTold(new Error('Not sent again'));
    if (decision === 'send') agreed = finding;
    else if (decision !== 'look') known = decision;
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
  const open = getTries();
  const list = place as Place<Path> | undefined;
  const key = list ? keyOf(list) : path;
  const now = JSON.stringify(content);
  /** Once another one was sent after it, a try only matters to who sends the same again. */
  const keyOfSame = (sent: string) => `${key} ${sent}`;
  const own = keyOfSame(now);
  await recallMoney(list);
  for (;;) {
    const at = open.has(own) ? own : key;
    const earlier = open.get(at);
    const { isFound, answer } = earlier ? await settle(earlier, now) : {};
    if (isFound) {
      open.delete(at);
      await noteMoney(list);
    }
    if (answer) {
      // It may still say that the network is too slow.
      closeNotice();
      return { data: answer as ReplyOf<'POST', P> };
    }
    const unsettled = open.get(key);
    const isAlone = !unsettled || unsettled.content === now;
    const latest = await readLatest(list);
    const sentAt = Date.now();
    await noteMoney(list, { latest, sentAt });
    try {
      const reply = await postRequest(path, body, options);
      if (list?.isMoney && !reply.data) throw new Error('No record in the reply');
      open.delete(key);
      open.delete(own);
      if (unsettled?.content && !isAlone) open.set(keyOfSame(unsettled.content), unsettled);
      await noteMoney(list);
      return reply;
    } catch (error) {
      if (!isUnclear(error)) {
        await noteMoney(list);
        throw error;
      }
      const lost = { content: isAlone ? now : undefined, sentAt, place: list, latest };
      open.delete(own);
      open.set(key, lost);
      // Where the list doesn't tell, only people can find out.
      if (!(await findNew(lost).catch(() => undefined))) throw error;
    }
  }
}
