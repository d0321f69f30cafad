import { useSelector } from 'react-redux';
import type { Edits } from '@/records/changeRecord';
import { useStored } from '@/records/stored';
import { useLoad } from '@/records/useLoad';
import { useRecord } from '@/records/useRecord';
import { useWholeList } from '@/records/useWholeList';
import type { ApiResponse } from '@/services/rest/restClient';
import { getRequest, postRequest } from '@/services/rest/restClient';
import { isGone } from '@/services/rest/restError';
import { selectors } from '@/state';
import { isSameId } from '@/state/rows';
import { usePreview } from '../changes';
import type { Task } from '../props';
import { type Rights, rightsOf } from '../rights';
import { storeTask } from '../storeTask';
import type { TaskValues } from '../taskValues';
import { taskFields, toValues } from '../taskValues';
import { useTaskNews } from '../useTaskNews';
import { toBody } from './toBody';

/** What the user may do with this task: by their roles in the project or, if those aren't known, as asked for. */
function useRights(task: Task) {
  const projects = useSelector(selectors.getBundlePermission);
  const project = projects?.[task.bundle_id ?? ''];
  const known = rightsOf(project, task);
  const asked = useLoad(
    async () => {
      if (known) return known;
      const options = { quiet: true };
      const reply = await getRequest('task/user-permission', { task_id: task.id }, options);
      return reply.data?.items as Rights | undefined;
    },
    `${task.id} ${Boolean(known)}`,
  );
  const found = known ?? asked.data;
  const rights: Rights = found ?? {};
  const may = (right: string) => Boolean(rights[right]);
  return {
    may,
    /** Until the rights are known, the service decides. */
    mayChange: (field: string) => !found || may(`update-task-${field}`),
    mayTick: may('update-task-done') || Boolean(task.is_private),
    mayAttach: may('update-task-files') || Boolean(task.is_private),
    mayDivide: Boolean(project?.['create-task'] || task.is_private || rights['create-task']),
    load: { ...asked, error: known ? undefined : asked.error },
  };
}

type Send = (values: TaskValues, now: Task) => Promise<ApiResponse<Task | undefined>>;

const sendWhole: Send = (values, now) => postRequest('task/update', toBody({ ...now, ...values }));

/** One task with its parts. It follows what others change. */
export function useTask(data: Task, onNews: () => void) {
  const { id } = data;
  const record = useRecord('task/detail', { task_id: id });
  const parts = useWholeList({ path: 'task/list-sub-task', query: { task_id: id }, kind: 'task' });
  const preview = usePreview();
  const stored = record.data ?? data;
  const task = preview(stored);
  const rights = useRights(stored);

  useTaskNews(
    // Links call the project of a private task "private".
    record.data?.bundle_id,
    (action, news) => {
      if (isSameId(news.parent_obj?.id, id)) parts.renew();
      if (!isSameId(news.id, id) || action !== 'update') return;
      // Roles are those of whoever has made the change, and so is whose turn it is to approve a form.
      if (news.is_form) record.retry();
      else record.put({ ...news, permission: stored.permission });
      onNews();
    },
    () => {
      record.retry();
      parts.renew();
      onNews();
    },
  );

  // `useRecord` doesn't follow while it loads, and its answer could be older.
  useStored('task', ({ how, record: changed }) => {
    if (how !== 'changed') return;
    if (!changed) record.retry();
    else if (isSameId(changed.id, id)) record.put(changed);
  });

  /** What people have seen: the page already shows what is on its way, and they change that. */
  const seen = { shown: toValues(stored), sent: [toValues(task)] };

  const store = (edits: Edits<TaskValues>, send: Send) =>
    storeTask(task, edits.changes, {
      ...edits,
      fields: taskFields,
      toValues,
      write: async (values, now) => (await send(values, now)).data,
    });

  return {
    record: { ...record, data: record.data || (data.title && !isGone(record.error)) ? task : undefined },
    task,
    parts,
    rights,
    seen,
    store,
    /** Stores some values with the call that there is for them, or with the one that writes the whole task. */
    save: (changes: Partial<TaskValues>, send = sendWhole) => store({ ...seen, changes }, send),
  };
}

export type OpenTask = ReturnType<typeof useTask>;
