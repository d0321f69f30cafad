import { useState } from 'react';
import type { ScreenProps } from '@/services/navigation';
import { tellFailure } from '@/services/notices/failures';
import { createQueue } from '@/services/queue';
import { getRequest, postRequest } from '@/services/rest/restClient';
import { isSameId } from '@/state/rows';
import { useRecord } from '@/ui/useRecord';
import type { Task, TaskTimeEntry } from '../props';

/** An item of a task's check-list. Each change shows at once, and is stored by itself. */
export function useCheckListItem({ data: { id }, task: { id: task_id } }: ScreenProps['SUBTASK_DETAIL']) {
  const load = useRecord('task/detail', { task_id });
  const [inTurn] = useState(createQueue);
  const task = load.data;
  const find = (of?: Task) => of?.time_entries?.find(one => isSameId(one.id, id));
  const item = find(task);

  /** Resolves to whether it is stored. */
  async function change(part: Partial<TaskTimeEntry>) {
    if (!task || !item) return false;
    const changed = { ...item, ...part };
    load.put({ ...task, time_entries: task.time_entries?.map(one => (one === item ? changed : one)) });
    return inTurn(() => store(part)).then(
      () => true,
      error => {
        tellFailure(error, true);
        load.retry();
        return false;
      },
    );
  }
  /** The call writes the whole item, so it is read again just before. */
  async function store(part: Partial<TaskTimeEntry>) {
    const { data: now } = await getRequest('task/detail', { task_id });
    const { note, user_obj, deadline, is_done } = { ...find(now), ...part };
    const body = { time_entry_id: id, note, user_id: user_obj?.id ?? '', deadline, is_done };
    await postRequest('task/update-time-entry', body);
  }
  return { load, item, change };
}
