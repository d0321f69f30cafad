import { gotoRoute } from '@/services/navigation';
import { postRequest } from '@/services/rest/restClient';
import { tellStored } from '@/ui/stored';
import type { OpenTask } from './useTask';

/** Asks when the task is due and how it repeats, and stores both. */
export function useDueDate({ task, change }: OpenTask) {
  const { id: task_id, start_date, deadline_date, deadline_time, loop_type, loop_interval } = task;

  return () =>
    gotoRoute('TASK_DUE_DATE', {
      given: { start_date, deadline_date, deadline_time, loop_type, loop_interval },
      onDone(due) {
        const { loop_type: kind, loop_interval: interval, ...dates } = due;
        const { deadline_date: day, deadline_time: time } = dates;
        const deadline = day ? `${day} ${time ?? '23:59'}:00` : null;
        return change({ ...due, deadline }, async () => {
          const looping = { task_id, is_looping: Boolean(kind), loop_type: kind, loop_interval: interval };
          tellStored('task', (await postRequest('task/update-looping', looping)).data);
          tellStored('task', (await postRequest('task/update-deadline', { task_id, ...dates })).data);
        });
      },
    });
}
