import { useState } from 'react';
import { Messages as Common } from '@/messages/common';
import { back } from '@/services/navigation';
import { behindSpinner } from '@/services/notices/overlays';
import { createOnce } from '@/services/rest/createOnce';
import { type Path, uncheckedPath } from '@/services/rest/endpoints';
import { postRequest } from '@/services/rest/restClient';
import { isSameText } from '@/services/words/text';
import type { Id } from '@/state';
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
  /** The values of additional rows, sent along with the record. */
  readonly extra?: object;
  /** What a deletion takes besides the id. */
  readonly removal?: object;
  readonly onSaved?: (isNew: boolean) => void;
}

/** Creates, updates or deletes a record. The form closes on success and stays open on a failure. */
export function useSimpleForm<T extends Editable>({
  componentId,
  kind,
  paths,
  list,
  extra,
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
  const [item, setItem] = useState<Partial<T>>(isNew ? start : given);

  const held = given && { ...given, ...item };

  const place = { ...list, isOwn: (row: unknown) => isSameText((row as T).name, item.name) };
  const post = (path: Path<'POST'>, body: object) => {
    const unchecked = uncheckedPath<T>(path);
    return isNew ? createOnce(unchecked, body, place) : postRequest(unchecked, body);
  };
  const save = () =>
    submission.submit(() => behindSpinner(post(isNew ? paths.create : paths.update, { ...item, ...extra })), {
      onSent({ data }) {
        (isNew ? tellCreated : tellStored)(kind, (data ?? held) as Records[KindOf<T>] | undefined);
        onSaved?.(isNew);
        back(componentId);
      },
      isRepeatable: !isNew,
    });

  const confirmDelete = () =>
    held &&
    removal.remove({
      name: item.name,
      path: paths.remove,
      body: { id: held.id, ...removed },
      onRemoved: () => tellRemoved(kind, held.id),
    });

  const change = (part: Partial<T> | Partial<Editable>) => setItem(now => ({ ...now, ...part }));
  const button = { label: formatMessage(isNew ? Common.create : Common.save), disabled: busy, onPress: save };
  return { item, isNew, busy, isRefused: submission.isRefused, change, confirmDelete, button };
}
