import { useRef } from 'react';
import { Messages as Common } from '@/messages/common';
import { changeRecord, type Edits } from '@/records/changeRecord';
import { createOnce } from '@/records/createOnce';
import { isSame } from '@/records/isSame';
import { readFrom } from '@/records/readFrom';
import { tellCreated, tellStored } from '@/records/stored';
import { useSubmit } from '@/records/useSubmit';
import type { FileStore } from '@/services/files/fileStore';
import { back } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { NotSent } from '@/services/notices/failures';
import { behindSpinner } from '@/services/notices/overlays';
import { postRequest } from '@/services/rest/restClient';
import { useIntl } from '@/ui/intl';
import type { Information, InformationFormProps } from '../props';
import { prepareFiles, saveFiles } from './postFiles';
import { type PostValues, postFields, toBody, toValues } from './postValues';

const findDifferent = (values: PostValues, others: PostValues, ...names: readonly (keyof PostValues)[]) =>
  names.filter(name => !isSame(values[name], others[name]));

/** Sends a post, then its files. The form closes once the service has both. */
export function useSavePost({ data }: InformationFormProps, id: string) {
  const { formatMessage } = useIntl();
  const { busy, submit } = useSubmit();
  /** What the service has by now: when only the files have failed, another try must not make a second post. */
  const stored = useRef<Information>(undefined);
  /** What was sent first may arrive late. What was changed since is then sent as a change. */
  const first = useRef<PostValues>(undefined);

  function note(post?: Information) {
    if (!post) throw new NotSent(formatMessage(Common.something_wrong));
    stored.current = post;
    return post;
  }

  async function changePost(known: Information, edits: Edits<PostValues>, hasMore: boolean) {
    const { kept = known } = await changeRecord({
      ...edits,
      hasMore,
      fields: postFields,
      read: readFrom('message/detail', { id: known.id }),
      toValues,
      write: async (values, post) =>
        note((await postRequest('message/message-update', { id: known.id, ...toBody(values, post) })).data),
    });
    tellStored('post', kept);
    return note(kept);
  }

  async function createPost(edits: Edits<PostValues>, hasMore: boolean) {
    const values = { ...edits.shown, ...edits.changes };
    first.current ??= values;
    const shown = first.current;
    const place = {
      path: 'message/message-list',
      isSent: (post: Information) =>
        !findDifferent(toValues(post), values, 'title', 'category', 'message').length,
    } as const;
    const post = note(
      // Whatever this form sends is the same post.
      (await createOnce('message/message-add', toBody(values), place, { content: id })).data,
    );
    tellCreated('post', post);
    const names = findDifferent(values, shown, ...(Object.keys(values) as (keyof PostValues)[]));
    const changes = Object.fromEntries(names.map(name => [name, values[name]]));
    edits.show?.({ shown, changes });
    return names.length ? changePost(post, { ...edits, shown, changes }, hasMore) : post;
  }

  function savePost(edits: Edits<PostValues>, hasMore: boolean) {
    const known = stored.current ?? data;
    if (!known) return createPost(edits, hasMore);
    const isTouched = Object.keys(edits.changes).length > 0;
    return known === stored.current && !isTouched ? known : changePost(known, edits, hasMore);
  }

  async function send(edits: Edits<PostValues>, files: FileStore) {
    const parts = await prepareFiles(files, stored.current?.id);
    const post = await savePost(edits, parts.length > 0);
    const saved = parts.length > 0 && (await saveFiles(post, parts));
    if (saved) tellStored('post', { ...post, ...saved });
  }

  const save = (edits: Edits<PostValues>, files: FileStore) =>
    submit(() => behindSpinner(send(edits, files)), {
      onSent() {
        showBriefMessage(formatMessage(data ? Common.Edit_success : Common.Add_success));
        back(id);
      },
    });
  return { busy, save };
}
