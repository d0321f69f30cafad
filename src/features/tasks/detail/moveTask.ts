/*
 * Moves a task by storing its project and its status as a single value through storeTask. The
 * helpers above moveTask read that value from a task and put it into words; write sends the move
 * and then reads the task back.
 */
import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/tasks';
import type { Fields } from '@/records/changeRecord';
import { readFrom } from '@/records/readFrom';
import { showBriefMessage } from '@/services/notices';
import { postRequest } from '@/services/rest/restClient';
import type { TaskBundle } from '@/state';
import type { Task, TaskChoice } from '../props';
import { storeTask } from '../storeTask';

/** One value: a status belongs to its project. */
interface Values {
  readonly place: Pick<Task, 'bundle_obj' | 'status_obj'>;
}

const toValues = ({ bundle_obj, status_obj }: Task): Values => ({ place: { bundle_obj, status_obj } });

/**
 * Project "Shop" with status "New" reads "Shop, New"; a missing name is left out together with its
 * comma.
 */
const fields: Fields<Values> = {
  place: [
    Common.project,
    ({ bundle_obj, status_obj }) => [bundle_obj?.name, status_obj?.name].filter(Boolean).join(', '),
  ],
};

/** Moves a task to a status of any project. */
export function moveTask(task: Task, project: TaskBundle, status: TaskChoice) {
  const [task_id, bundle_id, status_id] = [task.id, project.id, status.id];
  const place = { bundle_obj: project, status_obj: status };
  return storeTask(
    task,
    { ...place, bundle_id, status_id },
    {
      shown: toValues(task),
      changes: { place },
      fields,
      toValues,
      async write() {
        await postRequest('task/pick-bundle', { task_id, bundle_id, status_id });
        showBriefMessage(getIntl().formatMessage(Messages.forward_task_success));
        // The move is done by now, so a failed read gives undefined and doesn't make the write
        // fail.
        return readFrom('task/detail', { task_id })().catch(() => undefined);
      },
    },
  );
}
