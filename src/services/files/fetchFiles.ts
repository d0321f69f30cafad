import type { Id } from '@/state';
import { getRequest, readPage } from '../rest/restClient';
import type { Attachment, StoredFile } from './attachment';

/** The files that the service keeps with a task or a post. */
export async function fetchFiles(object_id: Id): Promise<readonly Attachment[]> {
  const { data } = await getRequest<unknown>('file/list', { object_id }, { quiet: true });
  return readPage<StoredFile>(data).items.map(file => ({ ...file, path: file.path ?? file.url }));
}
