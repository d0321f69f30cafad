import type { Id } from '@/state';
import { isSameId } from '@/state/rows';
import { readAllPages } from '../rest/readAllPages';
import { type Attachment, getFileName, type StoredFile } from './attachment';

/** Browsers on iPhones give all photos the same name, so each file that has arrived stands for one that was sent. */
export function withoutArrived(sent: readonly Attachment[], arrived: readonly (Attachment | StoredFile)[]) {
  const names = arrived.map(getFileName);
  return sent.filter(file => {
    const at = names.indexOf(getFileName(file));
    if (at >= 0) names.splice(at, 1);
    return at < 0;
  });
}

/**
 * After a lost answer, some files may have arrived: returns those that the task or post still lacks. `known` are
 * the files that it had before.
 */
export async function findMissingFiles(
  sent: readonly Attachment[],
  object_id: Id,
  known: readonly { readonly id?: Id }[],
) {
  const stored = await readAllPages('file/list', { object_id });
  return withoutArrived(
    sent,
    stored.filter(({ id }) => !known.some(one => isSameId(one.id, id))),
  );
}
