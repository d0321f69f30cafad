import { useSelector } from 'react-redux';
import type { Edits, Seen } from '@/records/changeRecord';
import { changeRecord } from '@/records/changeRecord';
import { readFrom } from '@/records/readFrom';
import { tellStored, useStored } from '@/records/stored';
import { useLoad } from '@/records/useLoad';
import { useRecord } from '@/records/useRecord';
import { useWholeList } from '@/records/useWholeList';
import type { BodyOf, FieldsOf } from '@/services/rest/endpoints';
import type { ApiResponse } from '@/services/rest/restClient';
import { getRequest, postRequest } from '@/services/rest/restClient';
import { isGone } from '@/services/rest/restError';
import { selectors } from '@/state';
import { isSameId } from '@/state/rows';
import { changeTask, usePreview } from '../changes';
import type { Task } from '../props';
import { type Rights, rightsOf } from '../rights';
import { useTaskNews } from '../useTaskNews';
import type { TaskValues } from './taskValues';
import { taskFields, toValues } from './taskValues';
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

type FieldCall =
  | 'task/collaborators'
  | 'task/set-label'
  | 'task/update-check-done-type'
  | 'task/update-priority'
  | 'task/update-status'
  | 'task/update-task-custom-fields';

const writeWhole = (values: TaskValues, now: Task) =>
  postRequest('task/update', toBody({ ...now, ...values }));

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

  /** For what others may have changed since it was shown. Resolves to whether it is settled. */
  const store = (
    edits: Edits<TaskValues>,
    send: (values: TaskValues, now: Task) => Promise<ApiResponse<Task | undefined>>,
  ) =>
    changeTask(id, edits.changes, async () => {
      const { kept } = await changeRecord({
        ...edits,
        fields: taskFields,
        read: readFrom('task/detail', { task_id: id }),
        toValues,
        write: async (values, now) => (await send(values, { ...stored, ...now })).data,
      });
      tellStored('task', kept);
    });

  /** The page already shows what is on its way, and people change that. */
  const seen: Omit<Seen<TaskValues>, 'changes'> = { shown: toValues(stored), sent: [toValues(task)] };

  return {
    record: { ...record, data: record.data || (data.title && !isGone(record.error)) ? task : undefined },
    task,
    parts,
    rights,
    change: (part: Partial<Task>, send: () => Promise<unknown>) => changeTask(id, part, send),
    /** Stores some fields with the call that there is for them. Resolves to whether that has succeeded. */
    save: <P extends FieldCall>(part: Partial<Task>, path: P, fields: Omit<FieldsOf<P>, 'task_id'>) =>
      changeTask(id, part, async () => {
        const body = { task_id: id, ...fields } as BodyOf<'POST', P>;
        tellStored('task', (await postRequest(path, body)).data);
      }),
    store,
    /** For these fields, the only call writes the whole task. */
    write: (part: Partial<TaskValues>) => store({ ...seen, changes: part }, writeWhole),
    seen,
  };
}

export type OpenTask = ReturnType<typeof useTask>;
