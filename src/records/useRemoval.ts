import { getIntl, type MessageEntry } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/lists';
import { back } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { askIfSure } from '@/services/notices/ask';
import { behindSpinner } from '@/services/notices/overlays';
import type { BodyOf, Path } from '@/services/rest/endpoints';
import { postRemoval, unlessGone } from '@/services/rest/postRemoval';
import { checkIsSeen, type Shown } from './checkIsSeen';
import { useSubmit } from './useSubmit';

interface Removal<P extends Path<'POST'>, T> {
  /** What the question calls it. */
  readonly name?: string;
  /** Asked in place of "Do you want to delete {name}?". */
  readonly question?: string;
  /** What people should know before they agree. */
  readonly note?: string;
  /** What people have seen of it, if others would lose what they have added or rewritten since. */
  readonly seen?: Shown<T>;
  readonly path: P;
  readonly body: BodyOf<'POST', P>;
  /** Told afterwards, in place of "Deleted successfully!". */
  readonly notice?: MessageEntry;
  readonly onRemoved?: () => void;
}

/** What is gone already counts as deleted. */
const checkUnlessGone = <T>({ read, ...seen }: Shown<T>) =>
  checkIsSeen({ ...seen, read: async () => (await unlessGone(read())) ?? seen.shown });

/** Deletes a record, if the user is sure, and closes the screen that shows only this one. */
export function useRemoval(componentId?: string) {
  const { busy, submit } = useSubmit();
  async function remove<P extends Path<'POST'>, T>(removal: Removal<P, T>) {
    const { name = '', question, note, seen, path, body, notice, onRemoved } = removal;
    const { formatMessage } = getIntl();
    const usual = formatMessage(Messages.do_you_want_to_delete, { name });
    if (!(await askIfSure(question ?? usual, undefined, note))) return;
    async function send() {
      if (seen) await checkUnlessGone(seen);
      await postRemoval(path, body);
    }
    await submit(() => behindSpinner(send()), {
      onSent() {
        showBriefMessage(formatMessage(notice ?? Common.Delete_success));
        if (componentId) back(componentId);
        onRemoved?.();
      },
    });
  }
  return { busy, remove };
}
