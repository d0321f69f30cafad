import { useState } from 'react';
import { isLost, tellFailure } from '@/services/notices/failures';
import { createQueue } from '@/services/queue';
import type { Id } from '@/state';
import { isSameId } from '@/state/rows';
import { refresh } from '@/ui/refresh';
import type { Task } from './props';

interface Pending {
  readonly id: Id;
  readonly part: Partial<Task>;
}

/**
 * Shows changes to tasks at once. Those of one task are sent one after the other, and until the last of them is
 * answered, nothing that arrives meanwhile takes them back. A refused one disappears again.
 */
export function useChanges() {
  const [pending, setPending] = useState<readonly Pending[]>([]);
  const [queues] = useState(() => new Map<string, ReturnType<typeof createQueue>>());

  function queueOf(id: Id) {
    const queue = queues.get(String(id)) ?? createQueue();
    queues.set(String(id), queue);
    return queue;
  }

  /** A task as it will be. */
  const preview = (task: Task): Task =>
    Object.assign({}, task, ...pending.filter(({ id }) => isSameId(id, task.id)).map(({ part }) => part));

  /** `send` also has to store what the service answers. Resolves to whether it has succeeded. */
  async function change(id: Id, part: Partial<Task>, send: () => Promise<unknown>) {
    const entry = { id, part };
    setPending(held => [...held, entry]);
    const isStored = await queueOf(id)(send).then(
      () => true,
      error => {
        tellFailure(error, true);
        if (isLost(error)) refresh();
        return false;
      },
    );
    setPending(held => held.filter(one => one !== entry));
    return isStored;
  }

  return { preview, change };
}
