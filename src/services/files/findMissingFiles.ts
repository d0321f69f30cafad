import type { Id } from '@/state';
import { isSameId } from '@/state/rows';
import { readAllPages } from '../rest/readAllPages';
import { type Attachment, getFileName } from './attachment';

/**
 * After a lost answer, some files may have arrived: returns those that the task or post still lacks. `known` are
 * the files that it had before.
 */
export async function findMissingFiles(
  sent: readonly Attachment[],
  object_id: Id,
  known: readonly { readonly id?: Id }[],
) {
  const arrived = (await readAllPages('file/list', { object_id }))
    .filter(({ id }) => !known.some(one => isSameId(one.id, id)))
    .map(getFileName);
  // Browsers on iPhones give all photos the same name, so each that has arrived stands for one.
  return sent.filter(file => {
    const at = arrived.indexOf(getFileName(file));
    if (at >= 0) arrived.splice(at, 1);
    return at < 0;
  });
}
