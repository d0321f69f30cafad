import { useState } from 'react';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/lists';
import { askToDelete } from '@/services/ask';
import { EnvironmentConfig } from '@/services/environment';
import { back } from '@/services/navigation';
import { hideSpinner, showSpinner } from '@/services/overlays';
import { postRequest } from '@/services/restClient';
import type { Id } from '@/state';
import { useTopBar, useTopBarPress } from '../bars/useTopBar';
import { useIntl } from '../intl';
import { useSubmit } from '../useSubmit';

export interface Editable {
  readonly id: Id;
  readonly name?: string;
  readonly description?: string;
}

/** What a list opens its form with. */
export interface SimpleFormProps<T> {
  /** The record to change; without one the form makes a new one. */
  readonly item?: T;
  readonly createCallback?: (record: T) => void;
  readonly updateCallback?: (record: T) => void;
  readonly callbackDelete?: (record: T) => void;
}

export interface FormCalls {
  readonly componentId: string;
  readonly title: string;
  /** Where each is sent, below the REST base URL. */
  readonly paths: Readonly<Record<'create' | 'update' | 'remove', string>>;
  /** What is sent beside the record, from rows of the form's own. */
  readonly extra?: object;
}

/** A record that is made, changed and deleted; the form closes with each success and stays on a failure. */
export function useSimpleForm<T extends Editable>({
  componentId,
  title,
  paths,
  extra,
  item: given,
  createCallback,
  updateCallback,
  callbackDelete,
}: SimpleFormProps<T> & FormCalls) {
  const { formatMessage } = useIntl();
  const { busy, submit } = useSubmit();
  const isNew = given?.id === undefined;
  const [item, setItem] = useState<Partial<T>>(isNew ? {} : given);

  const send = (path: string, body: object, callback?: (record: T) => void) =>
    submit(
      () => {
        showSpinner();
        return postRequest<T | undefined>(EnvironmentConfig.API_RAZIDAR_URL + path, body).finally(
          hideSpinner,
        );
      },
      {
        onSent({ data }) {
          const record = data ?? (given && { ...given, ...item });
          if (record) callback?.(record);
          back(componentId);
        },
        isRepeatable: path !== paths.create,
      },
    );

  async function confirmDelete() {
    const isSure = await askToDelete(
      formatMessage(Messages.do_you_want_to_delete, { name: item.name ?? '' }),
    );
    if (isSure && given)
      await send(paths.remove, { id: given.id }, () => callbackDelete?.({ ...given, ...item }));
  }

  const button = isNew
    ? { id: 'add', label: formatMessage(Common.create), disabled: busy }
    : { id: 'save', label: formatMessage(Common.save), disabled: busy };
  useTopBar(componentId, { title, borderless: true, rightButtons: [button] });
  useTopBarPress(componentId, () =>
    isNew
      ? send(paths.create, { ...item, ...extra }, createCallback)
      : send(paths.update, { ...item, ...extra }, updateCallback),
  );

  const change = (part: Partial<T> | Partial<Editable>) => setItem({ ...item, ...part });
  return { item, isNew, busy, change, confirmDelete };
}
