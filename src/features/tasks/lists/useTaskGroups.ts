import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { getRequest, readPage } from '@/services/rest/restClient';
import type { Id } from '@/state';
import { isSameId } from '@/state/rows';
import type { Query } from '@/ui/lists/usePages';
import { usePreview } from '../changes';
import type { Task, TaskChoice } from '../props';
import { createGroupStore } from './groupStore';
import { addTask, foresee, putGroup, putTask, removeTask, type TaskGroup } from './groups';

/** A group without tasks may come without a list of them. */
export type SentGroup = Omit<TaskGroup, 'items'> & Partial<TaskGroup>;

const options = { quiet: true, areListsIndexed: true };

const keyOf = ({ id, is_section }: TaskGroup) => (is_section ? { section_id: id } : { status_id: id });

export async function fetchGroups(query: Query) {
  const { data } = await getRequest('task/list-group-task', { ...query, page: 1 }, options);
  return readPage(data).items.map(group => ({ ...group, items: group.items ?? [] }));
}

async function fetchPage(query: Query, group: TaskGroup, page: number) {
  const wanted = { ...query, ...keyOf(group), page };
  const { data } = await getRequest('task/load-more', wanted, options);
  return readPage(data);
}

/** The tasks of a project or, without one, the user's own, in groups. */
export function useTaskGroups(query: Query, bundle_id?: Id) {
  const [{ get, watch, start, stop, isCurrent, reload, more, apply }] = useState(createGroupStore);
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

  const add = (task: Task) => apply(groups => addTask(groups, task, isProject));
  return {
    ...state,
    groups: state.groups && foresee(state.groups, preview, isProject),
    reload,
    more,
    add,
    put: (task: Task) => apply(groups => putTask(groups, task, isProject)),
    putGroup: (group: TaskChoice) => apply(groups => putGroup(groups, group)),
    removeGroup: (id: Id) => apply(groups => groups.filter(group => !isSameId(group.id, id))),
    remove: ({ id }: Pick<Task, 'id'>) => apply(groups => removeTask(groups, id)),
    /** Shows a task that somebody else has made or changed, if the filter lets it pass. */
    async offer({ parent_obj, ...task }: Task, isNew: boolean) {
      if (parent_obj) return;
      const check = { ...query, is_check: 1, task_id: task.id };
      const reply = await getRequest('task/load-more', check, options).catch(() => undefined);
      if (!reply?.data?.is_valid || !isCurrent(key)) return;
      apply(groups => addTask(groups, task, isProject, isNew));
    },
  };
}

export type TaskList = ReturnType<typeof useTaskGroups>;
