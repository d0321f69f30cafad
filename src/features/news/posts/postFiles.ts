import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/news';
import { Form } from '@/platform/files/form';
import { getFileName } from '@/services/files/attachment';
import { fetchFiles } from '@/services/files/fetchFiles';
import { addFiles } from '@/services/files/fileParts';
import type { FileStore } from '@/services/files/fileStore';
import { explainFailure, NotSent } from '@/services/notices/failures';
import { postRequest } from '@/services/rest/restClient';
import { isUnclear } from '@/services/rest/restError';
import type { Id } from '@/state';
import { isSameId } from '@/state/rows';
import { refresh } from '@/ui/refresh';
import type { Information } from '../props';

type Parts = Form['parts'];

/** Reads the new files now, so that nothing is sent if one of them can't be read. */
export async function prepareFiles(store: FileStore, stored: readonly string[] = []): Promise<Parts> {
  const files = await store.ready();
  const missing = files.filter(file => file.id === undefined && !stored.includes(getFileName(file)));
  const { parts } = await addFiles(new Form(), missing, { list: 'files[]', prefix: 'filename_' });
  const removed = store.get().removed.map(({ id = '' }) => ['remove_file_ids[]', id] as const);
  return [...parts, ...removed];
}

/** The names of the files that a post has got since its form opened. */
export async function fetchNewFiles(object_id: Id, store: FileStore) {
  const { files, removed } = store.get();
  const known = [...files, ...removed];
  return (await fetchFiles(object_id))
    .filter(({ id }) => !known.some(file => file.id !== undefined && isSameId(file.id, id)))
    .map(getFileName);
}

/** The post is out by now, whatever becomes of its files. */
function explain(error: unknown) {
  const { formatMessage } = getIntl();
  const reason = isUnclear(error)
    ? formatMessage(Messages.files_are_unclear)
    : `${formatMessage(Messages.cant_upload_file)}. ${explainFailure(error)}`;
  return `${formatMessage(Messages.post_is_saved)} ${reason}`;
}

export async function saveFiles({ id }: Information, parts: Parts) {
  const form = new Form([['message_id', id], ...parts]);
  try {
    const saving = postRequest<Pick<Information, 'files'>>('message/update-file', form, { quiet: true });
    return (await saving).data;
  } catch (error) {
    if (isUnclear(error)) refresh();
    throw new NotSent(explain(error));
  }
}
