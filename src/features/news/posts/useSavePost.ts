import { useRef } from 'react';
import { Messages as Common } from '@/messages/common';
import type { FileStore } from '@/services/files/fileStore';
import { back } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { NotSent } from '@/services/notices/failures';
import { behindSpinner } from '@/services/notices/overlays';
import { changeRecord, readAs } from '@/services/rest/changeRecord';
import { createOnce } from '@/services/rest/createOnce';
import { postRequest } from '@/services/rest/restClient';
import { isSameText } from '@/services/words/text';
import { useIntl } from '@/ui/intl';
import { tellCreated, tellStored } from '@/ui/stored';
import { useSubmit } from '@/ui/useSubmit';
import type { Information, InformationFormProps } from '../props';
import { type Draft, toBody, toDraft, toStored } from './postBody';
import { prepareFiles, saveFiles } from './postFiles';

interface Sent {
  readonly content: string;
  readonly post: Information;
}

/** Sends a post, then its files. The form closes once the service has both. */
export function useSavePost({ data }: InformationFormProps, id: string) {
  const { formatMessage } = useIntl();
  const { busy, submit } = useSubmit();
  /** What the service has by now: when only the files have failed, another try must not make a second post. */
  const sent = useRef<Sent>(undefined);
  /** The first try may arrive late. What was changed since is then sent as a change. */
  const first = useRef<string>(undefined);

  async function changePost(known: Information, changes: Partial<Draft>) {
    const { values, reply } = await changeRecord({
      shown: toStored(known),
      changes,
      read: readAs('message/detail', { id: known.id }, toStored),
      write: draft => postRequest('message/message-update', { id: known.id, ...toBody(draft) }),
    });
    return reply ? reply.data : values.post;
  }

  async function createPost(changes: Partial<Draft>) {
    const body = toBody({ ...toDraft(), ...changes });
    const place = {
      path: 'message/message-list',
      isOwn: ({ title }: Information) => isSameText(title, body.title),
    } as const;
    return (await createOnce('message/message-add', body, place, { content: 'a post' })).data;
  }

  async function savePost(changes: Partial<Draft>): Promise<Information> {
    const content = JSON.stringify(changes);
    if (sent.current?.content === content) return sent.current.post;
    const known = sent.current?.post ?? data;
    first.current ??= content;
    const post = await (known ? changePost(known, changes) : createPost(changes));
    if (!post) throw new NotSent(formatMessage(Common.something_wrong));
    sent.current = { content: known ? content : first.current, post };
    (known ? tellStored : tellCreated)('post', post);
    return savePost(changes);
  }

  async function send(changes: Partial<Draft>, files: FileStore) {
    const parts = await prepareFiles(files, sent.current?.post.id);
    const post = await savePost(changes);
    const saved = parts.length > 0 && (await saveFiles(post, parts));
    if (saved) tellStored('post', { ...post, ...saved });
  }

  function save(changes: Partial<Draft>, files: FileStore) {
    return submit(() => behindSpinner(send(changes, files)), {
      onSent() {
        showBriefMessage(formatMessage(data ? Common.Edit_success : Common.Add_success));
        back(id);
      },
      isRepeatable: Boolean(data),
    });
  }
  return { busy, save };
}
