import { Messages } from '@/messages/tasks';
import type { Fields } from '@/records/changeRecord';
import { tellStored } from '@/records/stored';
import { gotoRoute } from '@/services/navigation';
import { postRequest } from '@/services/rest/restClient';
import type { Id } from '@/state';
import type { DueDate, Task } from '../props';
import { storeTask } from '../storeTask';
import { dueText } from './dueText';
import { repeatText } from './repeat';
import type { OpenTask } from './useTask';

/** One value: each date is chosen with the others in mind, and with how the task repeats. */
interface Values {
  readonly due: DueDate;
}

const toValues = (task: Task): Values => {
  const { start_date, deadline_date, deadline_time, loop_type, loop_interval } = task;
  return { due: { start_date, deadline_date, deadline_time, loop_type, loop_interval } };
};

const fields: Fields<Values> = {
  due: [Messages.due_date, due => [dueText(due), repeatText(due)].filter(Boolean).join(', ')],
};

async function write(task_id: Id, { loop_type, loop_interval, ...dates }: DueDate) {
  const looping = { task_id, is_looping: Boolean(loop_type), loop_type, loop_interval };
  tellStored('task', (await postRequest('task/update-looping', looping)).data);
  return (await postRequest('task/update-deadline', { task_id, ...dates })).data;
}

/** Asks when the task is due and how it repeats, and stores both. */
export function useDueDate({ task }: OpenTask) {
  return () => {
    const shown = toValues(task);
    gotoRoute('TASK_DUE_DATE', {
      given: shown.due,
      onDone(due) {
        const { deadline_date: day, deadline_time: time } = due;
        const deadline = day ? `${day} ${time ?? '23:59'}:00` : null;
        return storeTask(
          task,
          { ...due, deadline },
          {
            shown,
            changes: { due },
            fields,
            toValues,
            write: () => write(task.id, due),
          },
        );
      },
    });
  };
}
