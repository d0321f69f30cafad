import { useRef } from 'react';
import { Messages as Common } from '@/messages/common';
import type { FileStore } from '@/services/files/fileStore';
import { back } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { NotSent } from '@/services/notices/failures';
import { behindSpinner } from '@/services/notices/overlays';
import { postRequest } from '@/services/rest/restClient';
import { findListed } from '@/ui/earlierTry';
import { useIntl } from '@/ui/intl';
import { useSubmit } from '@/ui/useSubmit';
import type { Information, InformationFormProps } from '../props';
import type { toBody } from './postBody';
import { prepareFiles, saveFiles } from './postFiles';

type Body = ReturnType<typeof toBody>;

interface Sent {
  readonly content: string;
  readonly post: Information;
}

/** Sends a post, then its files. The form closes once the service has both. */
export function useSavePost(
  { data, callbackAddInformation, callbackAddFile }: InformationFormProps,
  id: string,
) {
  const { formatMessage } = useIntl();
  const { busy, submit } = useSubmit();
  /** What the service has by now: when only the files have failed, another try must not make a second post. */
  const sent = useRef<Sent>(undefined);
  /** What it turned out to have after a lost answer, until the user says that this is it. */
  const found = useRef<Sent>(undefined);

  async function savePost(body: Body) {
    const content = JSON.stringify(body);
    if (sent.current?.content === content) return sent.current.post;
    const known = sent.current?.post ?? data;
    const path = known ? 'message/message-update' : 'message/message-add';
    const { data: post } = await postRequest(path, { id: known?.id, ...body });
    if (!post) throw new NotSent(formatMessage(Common.something_wrong));
    sent.current = { content, post };
    callbackAddInformation?.(post);
    return post;
  }

  async function send(body: Body, files: FileStore) {
    const parts = await prepareFiles(files, sent.current?.post.id);
    const post = await savePost(body);
    const saved = parts.length > 0 && (await saveFiles(post, parts));
    if (saved) callbackAddFile?.(saved);
  }

  function save(body: Body, files: FileStore) {
    async function look() {
      const { title, message } = body;
      const post = await findListed('message/message-list', undefined, { title, message });
      found.current = post && { content: JSON.stringify(body), post };
      return Boolean(post);
    }
    const all = () => behindSpinner(send(body, files));
    /** A post that has arrived may still lack its files, and what was changed since. */
    function finish() {
      sent.current = found.current;
      return all();
    }
    return submit(all, {
      onSent() {
        showBriefMessage(formatMessage(data ? Common.Edit_success : Common.Add_success));
        back(id);
      },
      isRepeatable: Boolean(data),
      creation: data ? undefined : { look, finish, sendsChanges: true },
    });
  }
  return { busy, save };
}
