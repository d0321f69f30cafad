import { useState } from 'react';
import { Messages as Camera } from '@/messages/camera';
import { Messages } from '@/messages/tasks';
import { Form } from '@/platform/files/form';
import type { Attachment, StoredFile } from '@/services/files/attachment';
import { addFiles } from '@/services/files/fileParts';
import type { FileSource } from '@/services/files/fileStore';
import { behindSpinner } from '@/services/notices/overlays';
import { postRequest } from '@/services/rest/restClient';
import type { Id } from '@/state';
import { useFiles } from '@/ui/files/useFiles';
import { usePages } from '@/ui/lists/usePages';
import { offerActions } from '@/ui/showActionSheet';
import { useSubmit } from '@/ui/useSubmit';

/** The files of a task, and a way to add more. Those that the service doesn't have yet stay to be sent again. */
export function useTaskFiles(task_id: Id) {
  const stored = usePages<StoredFile>({ path: 'file/list', query: { object_id: task_id } });
  const picked = useFiles();
  const [unsent, setUnsent] = useState<readonly Attachment[]>([]);
  const { submit } = useSubmit();

  async function send() {
    const files = await picked.ready();
    if (!files.length) return;
    const upload = async () =>
      postRequest(
        'task/upload-file',
        await addFiles(new Form([['task_id', task_id]]), files, { list: 'files[]' }),
      );
    await submit(() => behindSpinner(upload()), {
      onSent() {
        picked.reset();
        stored.reload();
      },
    });
    setUnsent(picked.get().files);
  }
  async function attach(source: FileSource) {
    await picked.pick(source);
    await send();
  }

  return {
    stored,
    unsent,
    send,
    drop(file: Attachment) {
      picked.remove(file);
      setUnsent(picked.get().files);
    },
    attach: () =>
      offerActions([
        { label: Camera.take_a_photo, onPress: () => attach('camera') },
        { label: Messages.attach_media_file, onPress: () => attach('gallery') },
        { label: Messages.attach_document_file, onPress: () => attach('document') },
      ]),
  };
}

export type TaskFiles = ReturnType<typeof useTaskFiles>;
