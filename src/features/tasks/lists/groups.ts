import type { Id } from '@/state';
import { isSameId } from '@/state/rows';
import type { SentGroup } from '../endpoints';
import type { Task, TaskChoice } from '../props';

export interface TaskGroup extends SentGroup {
  readonly items: readonly Task[];
  /** The page that was loaded last has tasks that are missing here, such as those that moved up when others left. */
  readonly lacksSome?: boolean;
}
export type TaskGroups = readonly TaskGroup[];

/** Where a task belongs. Tasks of a project stand in the group of their status. */
const groupIdOf = ({ bundle_id, status_obj, section_obj, section_id }: Task, isProject: boolean) =>
  isProject && bundle_id ? status_obj?.id : (section_obj?.id ?? section_id);

const has = ({ items }: TaskGroup, id: Id) => items.some(task => isSameId(task.id, id));
export const isListed = (groups: TaskGroups, id: Id) => groups.some(group => has(group, id));

export const removeTask = (groups: TaskGroups, id: Id): TaskGroups =>
  groups.map(group =>
    has(group, id)
      ? { ...group, items: group.items.filter(task => !isSameId(task.id, id)), lacksSome: true }
      : group,
  );

/** The highest index comes first. */
function place(items: readonly Task[], task: Task) {
  const at = items.findIndex(({ sort_index = 0 }) => sort_index <= (task.sort_index ?? Infinity));
  return at < 0 ? [...items, task] : items.toSpliced(at, 0, task);
}

/** Shows a changed task where it belongs now. One that isn't listed stays out. */
export function putTask(groups: TaskGroups, changed: Task, isProject: boolean): TaskGroups {
  const from = groups.find(group => has(group, changed.id));
  const held = from?.items.find(({ id }) => isSameId(id, changed.id));
  if (!from || !held) return groups;
  const task = { ...changed, permission: changed.permission ?? held.permission };
  const target = groupIdOf(task, isProject) ?? from.id;
  const to = groups.find(({ id }) => isSameId(id, target)) ?? from;
  if (to === from && held.sort_index === task.sort_index)
    return groups.map(group =>
      group === from ? { ...group, items: group.items.map(one => (one === held ? task : one)) } : group,
    );
  return removeTask(groups, task.id).map(group =>
    group.id === to.id ? { ...group, items: place(group.items, task) } : group,
  );
}

/** Shows a new task at the top of its group, or one that was listed nowhere at its place. */
export function addTask(groups: TaskGroups, task: Task, isProject: boolean, isNew = true): TaskGroups {
  // The echo of a new task changes nothing.
  if (isListed(groups, task.id)) return putTask(groups, task, isProject);
  const target = groupIdOf(task, isProject);
  return groups.map(group =>
    isSameId(group.id, target)
      ? { ...group, items: isNew ? [task, ...group.items] : place(group.items, task) }
      : group,
  );
}

/** The groups as they will be: `preview` shows tasks with the changes that are on their way. */
export const foresee = (groups: TaskGroups, preview: (task: Task) => Task, isProject: boolean) =>
  groups
    .flatMap(({ items }) => items)
    .reduce((held, task) => {
      const next = preview(task);
      return next === task ? held : putTask(held, next, isProject);
    }, groups);

/** Renames a group, or adds one at the end that has no tasks yet. */
export const putGroup = (groups: TaskGroups, changed: TaskChoice): TaskGroups =>
  groups.some(({ id }) => isSameId(id, changed.id))
    ? groups.map(group => (isSameId(group.id, changed.id) ? { ...group, ...changed } : group))
    : [...groups, { ...changed, items: [] }];

export const hasMore = ({ meta }: TaskGroup) => Number(meta?.current_page) < Number(meta?.total_pages);

export const nextPage = ({ meta, lacksSome }: TaskGroup) => Number(meta?.current_page) + (lacksSome ? 0 : 1);

/** No more than a page has, wherever the service ends its pages. */
const FEW = 15;

/** Only the first tasks of each group. The others can be loaded again. */
export const shorten = (groups: TaskGroups): TaskGroups =>
  groups.map(group =>
    Number(group.meta?.current_page) > 1
      ? {
          ...group,
          items: group.items.slice(0, FEW),
          meta: { ...group.meta, current_page: 1 },
          lacksSome: true,
        }
      : group,
  );

export const addPage = (groups: TaskGroups, id: Id, { items, meta }: Pick<TaskGroup, 'items' | 'meta'>) =>
  groups.map(group =>
    isSameId(group.id, id)
      ? {
          ...group,
          items: [...group.items, ...items.filter(task => !isListed(groups, task.id))],
          meta,
          lacksSome: false,
        }
      : group,
  );
