import { useRef } from 'react';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/news';
import { Form } from '@/platform/files/form';
import { addFiles } from '@/services/files/fileParts';
import type { FileStore } from '@/services/files/fileStore';
import { back } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { explainFailure, NotSent } from '@/services/notices/failures';
import { behindSpinner } from '@/services/notices/overlays';
import { postRequest, RestError } from '@/services/rest/restClient';
import { useIntl } from '@/ui/intl';
import { useSubmit } from '@/ui/useSubmit';
import type { Information, InformationFormProps } from '../props';

/** Reads the new files now, so that nothing is sent if one of them can't be read. */
async function prepareFiles(store: FileStore) {
  const files = (await store.ready()).filter(({ id }) => id === undefined);
  const { parts } = await addFiles(new Form(), files, { list: 'files[]', prefix: 'filename_' });
  const removed = store.get().removed.map(({ id = '' }) => ['remove_file_ids[]', id] as const);
  return [...parts, ...removed];
}

/** Sends a post, then its files. The form closes once the service has both. */
export function useSavePost(
  { data, callbackAddInformation, callbackAddFile }: InformationFormProps,
  id: string,
) {
  const { formatMessage } = useIntl();
  const { busy, submit } = useSubmit();
  /** What the service has by now: when only the files have failed, another try must not make a second post. */
  const sent = useRef<{ readonly content: string; readonly post: Information }>(undefined);

  async function savePost(body: object) {
    const content = JSON.stringify(body);
    if (sent.current?.content === content) return sent.current.post;
    const known = sent.current?.post ?? data;
    const path = known ? 'message/message-update' : 'message/message-add';
    const { data: post } = await postRequest<Information | undefined>(path, { id: known?.id, ...body });
    if (!post) throw new NotSent(formatMessage(Common.something_wrong));
    sent.current = { content, post };
    callbackAddInformation?.(post);
    return post;
  }

  async function saveFiles(post: Information, parts: Form['parts']) {
    const form = new Form([['message_id', post.id], ...parts]);
    const saving = postRequest<Pick<Information, 'files'>>('message/update-file', form, { quiet: true });
    const { data: saved } = await saving.catch(error => {
      if (!(error instanceof RestError)) throw error;
      throw new NotSent(`${formatMessage(Messages.cant_upload_file)}. ${explainFailure(error)}`);
    });
    if (saved) callbackAddFile?.(saved);
  }

  async function send(body: object, files: FileStore) {
    const parts = await prepareFiles(files);
    const post = await savePost(body);
    if (parts.length > 0) await saveFiles(post, parts);
  }

  const save = (body: object, files: FileStore) =>
    submit(() => behindSpinner(send(body, files)), {
      onSent() {
        showBriefMessage(formatMessage(data ? Common.Edit_success : Common.Add_success));
        back(id);
      },
    });
  return { busy, save };
}
