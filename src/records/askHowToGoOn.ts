import { getIntl, type MessageEntry } from '@/messages/catalogue';
import { Messages } from '@/messages/common';
import { askWhich } from '@/services/notices/ask';
import { withoutSpinner } from '@/services/notices/overlays';
import type { Path } from '@/services/rest/endpoints';
import { markTold } from '@/services/rest/restError';
import { findNew, type Place, type Row } from './newRows';
import { PAID_WITHIN_MS, type Try } from './openTries';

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
export async function askHowToGoOn({ place, latest, sentAt }: Try, found?: readonly Row[], sent?: Row) {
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
  const isOld = latest === undefined;
  if (!sent && name && (isOld || place?.isMoney || !place?.isSent))
    return askWhichIsTheirs(named, isOld ? Messages.earlier_try_alike : Messages.earlier_try_similar);
  const others = name ? Messages.earlier_try_other : Messages.earlier_try_unknown;
  const finding = isMissing ? Messages.earlier_try_missing : others;
  const content = formatMessage(sent ? Messages.earlier_try_found : finding, { name });
  return (await ask(content, Messages.send, Messages.cancel)) ? 'send' : 'stop';
}

/** Sends nothing that others have entered too, unless people want both. */
export async function askAboutOthers(place?: Place<Path>) {
  if (!place?.isAlike) return;
  const rows = await findNew({ place, latest: 0 });
  const name = rows
    ?.filter(row => place.isAlike?.(row))
    .map(row => place.nameOf?.(row))
    .join('\n');
  if (!name) return;
  const question = getIntl().formatMessage(Messages.added_already, { name });
  if (!(await ask(question, Messages.send, Messages.cancel))) throw markTold(new Error('Not sent'));
}
