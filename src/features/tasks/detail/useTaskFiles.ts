import { useRef, useState } from 'react';
import { Messages as Camera } from '@/messages/camera';
import { Messages } from '@/messages/tasks';
import { Form } from '@/platform/files/form';
import { useSubmit } from '@/records/useSubmit';
import { useWholeList } from '@/records/useWholeList';
import type { Attachment, StoredFile } from '@/services/files/attachment';
import { addFiles } from '@/services/files/fileParts';
import { createFileStore, type FileSource } from '@/services/files/fileStore';
import { findMissingFiles } from '@/services/files/findMissingFiles';
import { behindSpinner } from '@/services/notices/overlays';
import { postRequest } from '@/services/rest/restClient';
import { isUnclear } from '@/services/rest/restError';
import type { Id } from '@/state';
import { offerActions } from '@/ui/showActionSheet';

/** The files of a task, and a way to add more. Those that the service doesn't have yet stay to be sent again. */
export function useTaskFiles(task_id: Id) {
  const stored = useWholeList({ path: 'file/list', query: { object_id: task_id } });
  // There may be no other copy of a delivery note, and its small print has to stay readable.
  const [picked] = useState(() => createFileStore([], 'full'));
  const [unsent, setUnsent] = useState<readonly Attachment[]>([]);
  const { submit } = useSubmit();
  /** The files that the task had before a try whose outcome isn't known. */
  const before = useRef<readonly StoredFile[]>(undefined);

  async function upload(files: readonly Attachment[]) {
    let held = before.current ?? (await stored.all()) ?? stored.rows;
    const missing = before.current ? await findMissingFiles(files, task_id, before.current) : files;
    try {
      // Full photos are too much for one call.
      for (const file of missing) {
        const form = await addFiles(new Form([['task_id', task_id]]), [file], { list: 'files[]' });
        const { data } = await postRequest('task/upload-file', form);
        held = [...held, ...(data ?? [])];
        picked.remove(file);
      }
      before.current = undefined;
    } catch (error) {
      if (before.current || isUnclear(error)) before.current = held;
      throw error;
    }
  }

  async function send() {
    // One that can't be read was told, and keeps no other back.
    const files = await picked.ready().catch(() => picked.get().files);
    if (!files.length) return;
    await submit(() => behindSpinner(upload(files)), {
      onSent: () => picked.reset(),
      isRepeatable: true,
    });
    stored.reload();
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
