import { Messages as Common } from '@/messages/common';
import { changeRecord, type Fields } from '@/records/changeRecord';
import { createOnce } from '@/records/createOnce';
import { isSame } from '@/records/isSame';
import { readRowFrom } from '@/records/readFrom';
import { type KindOf, type Records, tellCreated, tellRemoved, tellStored } from '@/records/stored';
import type { Query } from '@/records/usePages';
import { useRemoval } from '@/records/useRemoval';
import { useSubmit } from '@/records/useSubmit';
import { back } from '@/services/navigation';
import { behindSpinner } from '@/services/notices/overlays';
import { type Path, uncheckedPath } from '@/services/rest/endpoints';
import { postRequest } from '@/services/rest/restClient';
import type { Id } from '@/state';
import { useEdits } from '@/ui/form/useEdits';
import { useIntl } from '@/ui/intl';

interface Kept {
  readonly id: Id;
}

/** What a list passes to its form. */
export interface SimpleFormProps<T> {
  /** The record to edit; without one the form creates a new one. */
  readonly item?: T;
}

/** The values of the form, and where the record has them. */
export interface Shape<T, V> {
  readonly fields: Fields<V>;
  /** Nothing is known of a new one. */
  readonly toValues: (item: Partial<T>) => V;
  readonly toBody: (values: V) => object;
}

export interface FormCalls<T> {
  /** What it is, for the lists that show it. */
  readonly kind: KindOf<T>;
  readonly componentId: string;
  readonly title: string;
  readonly paths: Readonly<Record<'create' | 'update' | 'remove', Path<'POST'>>>;
  /** Where a new record appears. */
  readonly list: { readonly path: Path; readonly query?: Query };
  /** What a deletion takes besides the id. */
  readonly removal?: object;
  readonly onSaved?: (isNew: boolean) => void;
}

/** Creates, updates or deletes a record. The form closes on success and stays open on a failure. */
export function useSimpleForm<T extends Kept, V extends { readonly name?: string }>({
  componentId,
  kind,
  paths,
  list,
  removal: removed,
  start = {},
  item: given,
  onSaved,
  fields,
  toValues,
  toBody,
}: SimpleFormProps<T> & Omit<FormCalls<T>, 'title'> & Shape<T, V> & { readonly start?: Partial<T> }) {
  const { formatMessage } = useIntl();
  const removal = useRemoval(componentId);
  const submission = useSubmit();
  const busy = submission.busy || removal.busy;
  const item = given?.id === undefined ? undefined : given;
  const { values, change, asksToClose, edits } = useEdits(toValues(given ?? start));

  async function create() {
    const isSent = (row: unknown) => isSame(toValues(row as T), values);
    const place = { ...list, isSent };
    return (await createOnce(uncheckedPath<T>(paths.create), toBody(values), place)).data;
  }
  async function update({ id }: T) {
    const { kept } = await changeRecord({
      ...edits,
      fields,
      toValues,
      read: readRowFrom(uncheckedPath<readonly T[]>(list.path), list.query ?? {}, id),
      async write(changed, record) {
        const body = { ...record, ...toBody(changed) };
        return (await postRequest(uncheckedPath<T>(paths.update), body)).data;
      },
    });
    return kept;
  }
  const save = () =>
    submission.submit(() => behindSpinner(item ? update(item) : create()), {
      onSent(saved) {
        (item ? tellStored : tellCreated)(kind, saved as Records[KindOf<T>] | undefined);
        onSaved?.(!item);
        back(componentId);
      },
    });

  const confirmDelete = () =>
    item &&
    removal.remove({
      name: toValues(item).name,
      path: paths.remove,
      body: { id: item.id, ...removed },
      onRemoved: () => tellRemoved(kind, item.id),
    });

  const button = { label: formatMessage(item ? Common.save : Common.create), disabled: busy, onPress: save };
  return {
    values,
    change,
    asksToClose,
    isNew: !item,
    busy,
    isRefused: submission.isRefused,
    confirmDelete,
    button,
  };
}
