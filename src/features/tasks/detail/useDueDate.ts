import { gotoRoute } from '@/services/navigation';
import { askOnScreen } from '@/services/notices/ask';
import { postRequest } from '@/services/rest/restClient';
import { tellStored } from '@/ui/stored';
import type { DueDate } from '../props';
import type { OpenTask } from './useTask';

/** Asks when the task is due and how it repeats, and stores both. */
export function useDueDate({ task, change }: OpenTask) {
  const { id: task_id, start_date, deadline_date, deadline_time, loop_type, loop_interval } = task;

  return async function choose() {
    const given = { start_date, deadline_date, deadline_time, loop_type, loop_interval };
    const due = await askOnScreen<DueDate>(onDone => gotoRoute('TASK_DUE_DATE', { given, onDone }));
    if (!due) return;
    const { deadline_date: day, deadline_time: time } = due;
    const deadline = day ? `${day} ${time ?? '23:59'}:00` : null;
    await change({ ...due, deadline }, async () => {
      const { loop_type: kind, loop_interval: interval, ...dates } = due;
      const looping = { task_id, is_looping: Boolean(kind), loop_type: kind, loop_interval: interval };
      tellStored('task', (await postRequest('task/update-looping', looping)).data);
      tellStored('task', (await postRequest('task/update-deadline', { task_id, ...dates })).data);
    });
  };
}
