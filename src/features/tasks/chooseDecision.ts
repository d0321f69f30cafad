import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/tasks';
import { chooseRow } from '@/ui/questions';
import type { Task } from './props';

interface Decision {
  readonly id: number;
  readonly name: string;
}

/** Asks how a task stands that needs an approval. */
export function chooseDecision({ title, is_done, is_form }: Task) {
  const { formatMessage } = getIntl();
  const all: readonly Decision[] = [
    { id: 0, name: formatMessage(Common.pending) },
    { id: 1, name: formatMessage(Common.approve) },
    { id: 2, name: formatMessage(Messages.request_changes) },
    { id: -1, name: formatMessage(Common.deny) },
  ];
  const data = all.filter(({ id }) => !(is_form && id === 2));
  return chooseRow<Decision>(
    { title, data },
    all.find(({ id }) => id === Number(is_done ?? 0)),
  );
}
