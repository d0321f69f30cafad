import { toPositionFields } from '@/effects/clock/form';
import { Form } from '@/platform/files/form';
import type { Fix } from '@/platform/position/types';
import type { Attachment } from '@/services/files/attachment';
import { addFiles } from '@/services/files/fileParts';
import type { Id } from '@/state';

interface Pin {
  /** Of the open clock-in. */
  readonly id: Id;
  readonly photos: readonly Attachment[];
  readonly note: string;
  readonly fix?: Fix;
}

export async function toPinForm({ id, photos, note, fix }: Pin) {
  const form = new Form([
    ['timekeeper_log_id', id],
    ['pin_type', photos.length ? 'image' : 'location'],
    ['note', note],
  ]);
  const { parts } = await addFiles(form, photos, { list: 'images[]' });
  return new Form([...parts, ...(fix ? toPositionFields(fix) : [])]);
}
