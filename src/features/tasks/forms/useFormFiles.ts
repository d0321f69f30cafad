import { useState, useSyncExternalStore } from 'react';
import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/tasks';
import { Form } from '@/platform/files/form';
import type { Attachment } from '@/services/files/attachment';
import { addFiles } from '@/services/files/fileParts';
import { createFileStore } from '@/services/files/fileStore';
import { explainFailure, NotSent } from '@/services/notices/failures';
import { isTold, postRequest } from '@/services/rest/restClient';
import type { Id } from '@/state';
import type { TaskForm, TaskFormField } from '../props';

const untouched: readonly Attachment[] = [];

const createStores = (fields: readonly TaskFormField[]) =>
  new Map(
    fields
      .filter(({ key }) => key === 'attachment')
      .map(({ id }) => [`${id}`, createFileStore(untouched)] as const),
  );

/** The files of a form, which are stored before the form itself. */
export function useFormFiles({ id }: TaskForm, fields: readonly TaskFormField[]) {
  const [stores] = useState(() => createStores(fields));
  // A change in the picker makes another list, whose files aren't stored yet.
  const [stored] = useState(() => new WeakMap<readonly Attachment[], readonly Id[]>());

  function watch(listener: () => void) {
    const stops = Array.from(stores.values(), store => store.watch(listener));
    return () => {
      for (const stop of stops) stop();
    };
  }
  /** Those whose files were chosen. Files that were taken out again count as an answer too. */
  const touched = useSyncExternalStore(watch, () =>
    Array.from(stores)
      .flatMap(([field, store]) => (store.get().files === untouched ? [] : [field]))
      .join('\n'),
  );

  async function store(field: TaskFormField) {
    const files = await stores.get(`${field.id}`)?.ready();
    if (!files || files === untouched) return {};
    if (!files.length) return { data: files };
    const known = stored.get(files);
    if (known) return { fileList: known };
    const form = new Form([
      ['object_info[type]', 'form'],
      ['from', 'task'],
      ['object_ib', id],
    ]);
    const { data } = await postRequest(
      'api/upload/upload-file',
      await addFiles(form, files, { list: 'files[]' }),
      { host: 'API_DOMAIN', quiet: true },
    );
    const ids = data?.ids ?? [];
    stored.set(files, ids);
    return { fileList: ids };
  }

  /** Resolves to what each field is sent with. Rejects if files can't be stored, once all others are. */
  async function storeAll(): Promise<readonly object[]> {
    const outcomes = await Promise.allSettled(fields.map(store));
    const reasons = outcomes.flatMap((outcome, at) => {
      if (outcome.status === 'fulfilled') return [];
      const { reason } = outcome;
      if (isTold(reason)) throw reason;
      const why = reason instanceof NotSent ? reason.message : explainFailure(reason);
      return [getIntl().formatMessage(Messages.files_not_sent, { name: fields[at]?.name ?? '', why })];
    });
    if (reasons.length) throw new NotSent(reasons.join('\n'));
    return outcomes.map(outcome => (outcome.status === 'fulfilled' ? outcome.value : {}));
  }

  return {
    storeOf: (field: TaskFormField) => stores.get(`${field.id}`),
    isTouched: (field: TaskFormField) => touched.split('\n').includes(`${field.id}`),
    storeAll,
  };
}
