import { useState } from 'react';
import { Messages as Lists } from '@/messages/lists';
import { Messages } from '@/messages/tasks';
import type { Fields } from '@/records/changeRecord';
import { asName, asText, changeRecord, LeftToOthers } from '@/records/changeRecord';
import { readFrom } from '@/records/readFrom';
import { useRecord } from '@/records/useRecord';
import { formatWithShopFormats } from '@/services/dates';
import type { ScreenProps } from '@/services/navigation';
import { tellFailure } from '@/services/notices/failures';
import { createQueue } from '@/services/queue';
import { postRequest } from '@/services/rest/restClient';
import { unlessArrived } from '@/services/rest/unlessArrived';
import { isSameId } from '@/state/rows';
import type { Task, TaskTimeEntry } from '../props';

type Values = Pick<TaskTimeEntry, 'note' | 'user_obj' | 'deadline'>;

const toValues = ({ note, user_obj, deadline }: TaskTimeEntry): Values => ({ note, user_obj, deadline });

const fields: Fields<Values> = {
  note: [Lists.note, asText],
  user_obj: [Messages.assignee, asName],
  deadline: [Messages.due_date, time => time && formatWithShopFormats(time).format('HH:mm DD/MM/YYYY')],
};

/** An item of a task's check-list. Each change shows at once, and is stored by itself. */
export function useCheckListItem({ data: { id }, task: { id: task_id } }: ScreenProps['SUBTASK_DETAIL']) {
  const load = useRecord('task/detail', { task_id });
  const [inTurn] = useState(createQueue);
  const task = load.data;
  const find = (of?: Task) => of?.time_entries?.find(one => isSameId(one.id, id));
  const item = find(task);
  const readTask = readFrom('task/detail', { task_id });

  /** Resolves to whether it is settled. */
  async function change(part: Partial<Values>) {
    if (!task || !item) return false;
    load.change(held => ({
      ...held,
      time_entries: held.time_entries?.map(one => (isSameId(one.id, id) ? { ...one, ...part } : one)),
    }));
    return inTurn(() => store(toValues(item), part)).then(
      () => true,
      error => {
        tellFailure(error, true);
        load.retry();
        return error instanceof LeftToOthers;
      },
    );
  }
  /** The call writes the whole item. */
  const store = (shown: Values, changes: Partial<Values>) =>
    changeRecord({
      shown,
      changes,
      fields,
      read: async () => find(await readTask()),
      toValues,
      async write({ note, user_obj, deadline }, { is_done }) {
        const body = { time_entry_id: id, note, user_id: user_obj?.id ?? '', deadline, is_done };
        await postRequest('task/update-time-entry', body);
        return undefined;
      },
    });
  /** After a change that is on its way, which also writes whether the item was done before. */
  function tick() {
    const is_done = !item?.is_done;
    return inTurn(() =>
      unlessArrived(
        postRequest('task/confirm-time-entry-done', { time_entry_id: id, is_done }),
        async () => Boolean(find(await readTask())?.is_done) === is_done,
      ),
    );
  }
  return { load, item, change, tick };
}
