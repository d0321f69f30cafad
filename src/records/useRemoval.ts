import { getIntl, type MessageEntry } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/lists';
import { back } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { askIfSure } from '@/services/notices/ask';
import { behindSpinner } from '@/services/notices/overlays';
import type { BodyOf, Path } from '@/services/rest/endpoints';
import { postRemoval } from '@/services/rest/postRemoval';
import { useSubmit } from './useSubmit';

interface Removal<P extends Path<'POST'>> {
  /** What the question calls it. */
  readonly name?: string;
  /** Asked in place of "Do you want to delete {name}?". */
  readonly question?: string;
  /** What people should know before they agree. */
  readonly note?: string;
  readonly path: P;
  readonly body: BodyOf<'POST', P>;
  /** Told afterwards, in place of "Deleted successfully!". */
  readonly notice?: MessageEntry;
  readonly onRemoved?: () => void;
}

/** Deletes the record that a screen shows, if the user is sure, and closes the screen. */
export function useRemoval(componentId: string) {
  const { busy, submit } = useSubmit();
  async function remove<P extends Path<'POST'>>(removal: Removal<P>) {
    const { name = '', question, note, path, body, notice, onRemoved } = removal;
    const { formatMessage } = getIntl();
    const usual = formatMessage(Messages.do_you_want_to_delete, { name });
    if (!(await askIfSure(question ?? usual, undefined, note))) return;
    await submit(() => behindSpinner(postRemoval(path, body)), {
      onSent() {
        showBriefMessage(formatMessage(notice ?? Common.Delete_success));
        back(componentId);
        onRemoved?.();
      },
    });
  }
  return { busy, remove };
}
