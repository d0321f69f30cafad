import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { getRequest, readPage } from '@/services/rest/restClient';
import type { Id } from '@/state';
import { isSameId } from '@/state/rows';
import { usePreview } from '../changes';
import type { TaskFilter } from '../endpoints';
import type { Task, TaskChoice } from '../props';
import { createGroupStore } from './groupStore';
import { addTask, foresee, putGroup, putTask, removeTask, type TaskGroup } from './groups';

const options = { quiet: true, areListsIndexed: true };

const keyOf = ({ id, is_section }: TaskGroup) => (is_section ? { section_id: id } : { status_id: id });

export async function fetchGroups(query: TaskFilter) {
  const { data } = await getRequest('task/list-group-task', { ...query, page: 1 }, options);
  return readPage(data).items.map(group => ({ ...group, items: group.items ?? [] }));
}

async function fetchPage(query: TaskFilter, group: TaskGroup, page: number) {
  const wanted = { ...query, ...keyOf(group), page };
  const { data } = await getRequest('task/load-more', wanted, options);
  return readPage(data);
}

/** The tasks of a project or, without one, the user's own, in groups. */
export function useTaskGroups(query: TaskFilter, bundle_id?: Id) {
  const [{ get, watch, start, stop, isCurrent, reload, more, shorten, apply }] = useState(createGroupStore);
  const state = useSyncExternalStore(watch, get);
  const isProject = bundle_id !== undefined;
  const preview = usePreview();
  const key = JSON.stringify(query);
  const begin = useEffectEvent(() =>
    start(key, {
      fetchGroups: () => fetchGroups(query),
      fetchPage: (group, page) => fetchPage(query, group, page),
    }),
  );
  useEffect(() => {
    begin();
    return stop;
  }, [key, stop]);

  const isHere = (task: Task) => isSameId(task.bundle_id || undefined, bundle_id);

  /** Shows a task that was made or changed elsewhere, if the filter lets it pass. */
  async function offer({ parent_obj, ...task }: Task, isNew: boolean) {
    if (parent_obj) return;
    const check = { ...query, is_check: 1, task_id: task.id };
    const reply = await getRequest('task/load-more', check, options).catch(() => undefined);
    if (!reply?.data?.is_valid || !isCurrent(key)) return;
    apply(groups => addTask(groups, task, isProject, isNew));
  }

  return {
    ...state,
    groups: state.groups && foresee(state.groups, preview, isProject),
    reload,
    more,
    shorten,
    /** Shows a task that the user has made, if it belongs here: also under a filter, or they would make it again. */
    add(task: Task) {
      if ((isProject && !isHere(task)) || task.parent_obj) return;
      // One's own list also has what one does in projects.
      if (!isHere(task)) void offer(task, true);
      else apply(groups => addTask(groups, task, isProject));
    },
    /** Shows a changed task if it is listed. A project also loses those that were moved. */
    put: (task: Task) =>
      apply(groups =>
        isProject && !isHere(task) ? removeTask(groups, task.id) : putTask(groups, task, isProject),
      ),
    /** Its first tasks, as the service has them now. */
    readGroup: async (group: TaskGroup) => ({ ...group, ...(await fetchPage(query, group, 1)) }),
    putGroup: (group: TaskChoice) => apply(groups => putGroup(groups, group)),
    removeGroup: (id: Id) => apply(groups => groups.filter(group => !isSameId(group.id, id))),
    remove: ({ id }: Pick<Task, 'id'>) => apply(groups => removeTask(groups, id)),
    offer,
  };
}

export type TaskList = ReturnType<typeof useTaskGroups>;
