/*
 * Holds the draft and the attached files of a comment and sends them together. The end of the text
 * decides which people are offered, and choosing one rewrites the text. Both draft and files are
 * cleared in `onSent`, so a comment that fails can be sent again as it was.
 */
import { useState } from 'react';
import { useSubmit } from '@/records/useSubmit';
import { createFileStore } from '@/services/files/fileStore';
import type { CommentPayload } from './calls';
import type { Discussed } from './comment';
import { getWanted, mention, noDraft, type Person, toRaw, type } from './draft';
import { usePeople } from './usePeople';

const PHOTO_QUALITY = 0.9;

/** A comment until it is sent. It keeps everything until the service has it. */
export function useComposer(record: Discussed, onSend: (comment: CommentPayload) => Promise<unknown>) {
  const [draft, setDraft] = useState(noDraft);
  const [files] = useState(() => createFileStore([], PHOTO_QUALITY));
  const { files: attached, waiting } = files.useValue(now => now);
  const { busy, submit } = useSubmit();
  const people = usePeople(record, getWanted(draft));

  const send = () => {
    // Waits for files that are still being prepared. The draft is the one on the screen when send
    // was pressed, so later typing doesn't get into this comment.
    const written = files.ready().then(ready => ({ ...toRaw(draft), files: ready }));
    return submit<unknown>(async () => onSend(await written), {
      onSent() {
        setDraft(noDraft);
        files.reset();
      },
    });
  };

  return {
    text: draft.text,
    people,
    files,
    attached,
    isPreparing: waiting > 0,
    isEmpty: !draft.text.trim() && attached.length === 0 && waiting === 0,
    busy,
    onChangeText: (text: string) => setDraft(type(draft, text)),
    onChoose: (person: Person) => setDraft(mention(draft, person)),
    send,
  };
}
