import { whileSending } from '@/platform/navigation';
import { createValue } from '@/platform/value';
import { LeftToOthers } from '@/records/changeRecord';
import { refresh } from '@/records/refresh';
import { makeRoom } from '@/services/notices';
import { NotSent, tellFailure } from '@/services/notices/failures';
import { createQueue } from '@/services/queue';
import { isUnclear, RestError } from '@/services/rest/restError';
import type { Id } from '@/state';
import { isSameId } from '@/state/rows';
import type { Task } from './props';

interface Pending {
  readonly id: Id;
  readonly part: Partial<Task>;
}

/** The changes on their way, whichever screen has made them. */
const pending = createValue<readonly Pending[]>([]);
const queues = new Map<string, ReturnType<typeof createQueue>>();

function queueOf(id: Id) {
  const queue = queues.get(String(id)) ?? createQueue();
  queues.set(String(id), queue);
  return queue;
}

function previewOf(all: readonly Pending[], task: Task): Task {
  const parts = all.filter(({ id }) => isSameId(id, task.id)).map(({ part }) => part);
  return parts.length ? Object.assign({}, task, ...parts) : task;
}

/** A task as it will be. */
export const preview = (task: Task) => previewOf(pending.get(), task);

export function usePreview() {
  const all = pending.useValue(now => now);
  return (task: Task) => previewOf(all, task);
}

export const isChanging = (task: Task, field: keyof Task) =>
  pending.get().some(({ id, part }) => isSameId(id, task.id) && field in part);

/**
 * Shows a change to a task at once. Those of one task are sent one after the other, and until the last of them is
 * answered, nothing that arrives meanwhile takes them back. A refused one disappears again. `send` has to tell what
 * the service answers. Resolves to whether it has succeeded, or to undefined if people have left it to others.
 */
export async function changeTask(
  id: Id,
  part: Partial<Task>,
  send: () => Promise<unknown>,
  isRepeatable = true,
) {
  const entry = { id, part };
  makeRoom();
  pending.set([...pending.get(), entry]);
  const isStored = await whileSending(queueOf(id)(send)).then(
    () => true,
    error => {
      tellFailure(error, isRepeatable);
      // Somebody may have been faster, or has deleted it.
      if (isUnclear(error) || error instanceof RestError || error instanceof NotSent) refresh();
      return error instanceof LeftToOthers ? undefined : false;
    },
  );
  pending.set(pending.get().filter(one => one !== entry));
  return isStored;
}
