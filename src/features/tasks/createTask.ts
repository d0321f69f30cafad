import { createOnce } from '@/records/createOnce';
import { rowsOfGroups } from '@/records/newRows';
import { tellCreated } from '@/records/stored';
import type { BodyOf } from '@/services/rest/endpoints';
import { isSelf } from '@/services/session/isSelf';
import { isSameText } from '@/services/words/text';
import type { Id } from '@/state';
import { startQuery } from './lists/filterQuery';
import type { Task } from './props';

/** Where the task will be listed: below another one, in a project or, without both, in the user's own list. */
interface Place {
  readonly title?: string;
  readonly parent_id?: Id;
  readonly bundle_id?: Id | null;
}

/** Creates a task, and tells all lists of it. */
export async function createTask<P extends 'task/create' | 'task/duplicate'>(
  path: P,
  body: BodyOf<'POST', P>,
  { title = '', parent_id, bundle_id }: Place,
) {
  // Two people may add tasks of the same name.
  const isSent = (task: Task) => isSameText(task.title, title) && isSelf(task.created_user_obj);
  const { data } = await (parent_id
    ? createOnce(path, body, { path: 'task/list-sub-task', query: { task_id: parent_id }, isSent })
    : createOnce(path, body, {
        path: 'task/list-group-task',
        query: startQuery(bundle_id || undefined),
        search: { is_all: 1, keyword: title.trim() },
        toRows: rowsOfGroups,
        isSent,
      }));
  tellCreated('task', data);
  return data;
}
