import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/news';
import { Form } from '@/platform/files/form';
import { refresh } from '@/records/refresh';
import { addFiles } from '@/services/files/fileParts';
import type { FileStore } from '@/services/files/fileStore';
import { findMissingFiles } from '@/services/files/findMissingFiles';
import { explainFailure, NotSent } from '@/services/notices/failures';
import { postRequest } from '@/services/rest/restClient';
import { isUnclear } from '@/services/rest/restError';
import type { Id } from '@/state';
import type { Information } from '../props';

type Parts = Awaited<ReturnType<typeof prepareFiles>>;

/**
 * Reads the new files now, so that nothing is sent if one of them can't be read. `earlier` is the post if it is out
 * already: the answer to its files was lost then, or they were refused.
 */
export async function prepareFiles(store: FileStore, earlier?: Id) {
  const picked = (await store.ready()).filter(({ id }) => id === undefined);
  const known = [...store.get().files, ...store.get().removed].filter(({ id }) => id !== undefined);
  const missing = earlier === undefined ? picked : await findMissingFiles(picked, earlier, known);
  const { parts } = await addFiles(new Form<never>(), missing, { list: 'files[]', prefix: 'filename_' });
  const removed = store.get().removed.map(({ id = '' }) => ['remove_file_ids[]', id] as const);
  return [...parts, ...removed];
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
    const saving = postRequest('message/update-file', form, { quiet: true });
    return (await saving).data;
  } catch (error) {
    if (isUnclear(error)) refresh();
    throw new NotSent(explain(error));
  }
}
