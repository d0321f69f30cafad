import { useState } from 'react';
import { Messages as Common } from '@/messages/common';
import { back } from '@/services/navigation';
import { behindSpinner } from '@/services/notices/overlays';
import { changeRecord } from '@/services/rest/changeRecord';
import { createOnce } from '@/services/rest/createOnce';
import { type Path, uncheckedPath } from '@/services/rest/endpoints';
import { getRequest, postRequest, readPage } from '@/services/rest/restClient';
import { isSameText } from '@/services/words/text';
import type { Id } from '@/state';
import { isSameId } from '@/state/rows';
import { useIntl } from '../intl';
import { type KindOf, type Records, tellCreated, tellRemoved, tellStored } from '../stored';
import { useRemoval } from '../useRemoval';
import { useSubmit } from '../useSubmit';
import type { Query } from './usePages';

export interface Editable {
  readonly id: Id;
  readonly name?: string;
  readonly description?: string;
}

/** What a list passes to its form. */
export interface SimpleFormProps<T> {
  /** The record to edit; without one the form creates a new one. */
  readonly item?: T;
}

export interface FormCalls<T> {
  /** What it is, for the lists that show it. */
  readonly kind: KindOf<T>;
  readonly componentId: string;
  readonly title: string;
  readonly paths: Readonly<Record<'create' | 'update' | 'remove', Path<'POST'>>>;
  /** Where a new record appears. */
  readonly list: { readonly path: Path; readonly query?: Query };
  /** What is sent along with the record. */
  readonly toExtra?: (item: Partial<T>) => object;
  /** What a deletion takes besides the id. */
  readonly removal?: object;
  readonly onSaved?: (isNew: boolean) => void;
}

/** These records can only be read in their lists. Some end with an empty page, and don't tell how many there are. */
async function find<T extends Editable>(
  list: FormCalls<T>['list'],
  id: Id,
  page = 1,
): Promise<T | undefined> {
  const path = uncheckedPath<readonly T[]>(list.path);
  const { items, meta } = readPage((await getRequest(path, { ...list.query, page }, { quiet: true })).data);
  const isLast = !items.length || list.query?.is_all || page >= Number(meta?.total_pages ?? Infinity);
  return items.find(row => isSameId(row.id, id)) ?? (isLast ? undefined : find(list, id, page + 1));
}

/** Creates, updates or deletes a record. The form closes on success and stays open on a failure. */
export function useSimpleForm<T extends Editable>({
  componentId,
  kind,
  paths,
  list,
  toExtra = () => ({}),
  removal: removed,
  start = {},
  item: given,
  onSaved,
}: SimpleFormProps<T> & Omit<FormCalls<T>, 'title'> & { readonly start?: Partial<T> }) {
  const { formatMessage } = useIntl();
  const removal = useRemoval(componentId);
  const submission = useSubmit();
  const busy = submission.busy || removal.busy;
  const isNew = given?.id === undefined;
  const [changes, setChanges] = useState<Partial<T>>({});
  const item: Partial<T> = { ...(isNew ? start : given), ...changes };

  const place = { ...list, isOwn: (row: unknown) => isSameText((row as T).name, item.name) };
  const toBody = (values: Partial<T>) => ({ ...values, ...toExtra(values) });
  async function send() {
    if (isNew) return (await createOnce(uncheckedPath<T>(paths.create), toBody(item), place)).data;
    const { values, reply } = await changeRecord({
      shown: given,
      changes,
      // Who changes what somebody has removed learns that from the service.
      read: async () => (await find<T>(list, given.id)) ?? given,
      write: changed => postRequest(uncheckedPath<T>(paths.update), toBody(changed)),
    });
    return reply?.data ?? values;
  }
  const save = () =>
    submission.submit(() => behindSpinner(send()), {
      onSent(saved) {
        (isNew ? tellCreated : tellStored)(kind, saved as Records[KindOf<T>] | undefined);
        onSaved?.(isNew);
        back(componentId);
      },
      isRepeatable: !isNew,
    });

  const confirmDelete = () =>
    given &&
    removal.remove({
      name: item.name,
      path: paths.remove,
      body: { id: given.id, ...removed },
      onRemoved: () => tellRemoved(kind, given.id),
    });

  const change = (part: Partial<T> | Partial<Editable>) => setChanges(now => ({ ...now, ...part }));
  const button = { label: formatMessage(isNew ? Common.create : Common.save), disabled: busy, onPress: save };
  return { item, isNew, busy, isRefused: submission.isRefused, change, confirmDelete, button };
}
