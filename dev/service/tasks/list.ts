/*
 * Picks the tasks for a list from the filter in the query. `listTasks` reads the wanted values,
 * drops in turn what the caller may not see and what doesn't match, and sorts the rest. A filter
 * that isn't given lets everything pass, except that finished tasks and subtasks must be asked
 * for.
 */
import { DAY, serverTime } from '../company/serverTime';
import { listed } from '../query';
import type { MemberCall } from '../route';
import type { StoredTask } from './start';
import { canSee, idOf, rolesIn, tasksOf } from './tasks';

const states: Readonly<Record<string, (task: StoredTask) => boolean>> = {
  all: () => true,
  completed: ({ is_done }) => is_done === 1,
  // Includes 2 and -1, so a refused task still counts as open.
  not_completed: ({ is_done }) => is_done !== 1,
  approved: ({ is_done, is_task_approval }) => is_task_approval && is_done === 1,
  request_changes: ({ is_done }) => is_done === 2,
  rejected: ({ is_done }) => is_done === -1,
};

/**
 * Worked out at each use, so the date moves on while the service runs.
 */
const today = () => serverTime().format(DAY);
/**
 * Days are compared as text, which needs the year first, then month and day.
 */
const dueDates: Readonly<Record<string, (day: string) => boolean>> = {
  overdue: day => day < today(),
  today: day => day === today(),
  upcoming: day => day > today(),
};
export const dueDateElements = [
  { id: 761, value: 'overdue', name: 'Quá hạn' },
  { id: 762, value: 'today', name: 'Hôm nay' },
  { id: 763, value: 'upcoming', name: 'Sắp tới' },
];

/** The tasks that the filter of a list asks for, in its order. */
export function listTasks(call: MemberCall): readonly StoredTask[] {
  const { query } = call;
  const chosen = (name: string) => listed(query, name);
  // Compares as text, since the query holds strings. One match is enough.
  const isAmong = (name: string, ids: readonly unknown[]) => {
    const wanted = chosen(name);
    return !wanted.length || ids.some(id => wanted.includes(`${id}`));
  };
  const bundle_id = idOf(query.bundle_id);
  // No state means `not_completed`, an unknown one means all.
  const isIn = states[chosen('status_complete')[0] ?? 'not_completed'] ?? states.all;
  const [due] = chosen('due_dates');
  const word = query.keyword?.toLowerCase() ?? '';
  // Within a project the caller's roles don't matter. With a due date chosen, tasks without a
  // deadline drop out. The highest `sort_index` comes first.
  return tasksOf(call.company)
    .filter(task => canSee(call, task) && (!bundle_id || task.bundle_id === bundle_id))
    .filter(task => bundle_id || isAmong('private_roles', rolesIn(call, task)))
    .filter(task => task.parent_id === undefined || chosen('task_level')[0] === 'all_task')
    .filter(task => isIn?.(task) && task.title.toLowerCase().includes(word))
    .filter(({ deadline_date }) => !due || (deadline_date && dueDates[due]?.(deadline_date)))
    .filter(task => isAmong('priority_ids', [task.priority_id]) && isAmong('label_ids', task.label_ids))
    .filter(task => isAmong('collaborator_ids', task.collaborator_ids))
    .sort((one, other) => other.sort_index - one.sort_index);
}
