import type { MessageEntry } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/tasks';
import type { Query } from '@/records/usePages';
import type { Path } from '@/services/rest/endpoints';
import type { Id } from '@/state';
import { chosenIds, chosenOf, type FilterKinds, type FilterSelection } from '@/subjects/filters/kinds';
import type { TaskFilter } from '../endpoints';

/** Nothing was filtered yet: a project decides by itself what it lists, one's own list is what one has to do. */
export const startQuery = (bundle_id?: Id): TaskFilter =>
  bundle_id === undefined ? { task_level: ['all_task'], private_roles: ['assignee'] } : { bundle_id };

export function toQuery(selection: FilterSelection, bundle_id?: Id): TaskFilter {
  const one = (kind: string, otherwise: string) => [chosenIds(selection, kind)[0] ?? otherwise];
  const roles = chosenIds(selection, 'private_roles');
  return {
    bundle_id,
    task_level: one('task_level', 'all_task'),
    status_complete: one('task', 'all'),
    due_dates: chosenOf(selection, 'expiration_date').map(({ value }) => String(value)),
    priority_ids: chosenIds(selection, 'priority'),
    label_ids: chosenIds(selection, 'label'),
    collaborator_ids: chosenIds(selection, 'follower'),
    private_roles: bundle_id === undefined && !roles.length ? ['assignee'] : roles,
  };
}

/** What tasks can be filtered by, in the order of the filter screen. */
export function toKinds(text: (entry: MessageEntry) => string, bundle_id?: Id): FilterKinds {
  const fixed = (name: MessageEntry, choices: Readonly<Record<string, MessageEntry>>) => ({
    name,
    data: Object.entries(choices).map(([id, label]) => ({ id, name: text(label) })),
  });
  const list = (name: MessageEntry, api: Path, params: Query) => ({ name, api, params, notPaging: true });
  return {
    task: fixed(Common.state, {
      completed: Messages.complete_task,
      not_completed: Messages.incomplete_task,
      approved: Common.approved,
      request_changes: Messages.request_changes,
      rejected: Common.denied,
      all: Common.all,
    }),
    expiration_date: list(Messages.due_date, 'element/list', { type: 'task_due_date' }),
    priority: list(Messages.priority, 'element/list', { type: 'priority' }),
    task_level: fixed(Messages.task_level, { all_task: Common.all, parent_task: Messages.parent_task }),
    ...(bundle_id === undefined
      ? {
          private_roles: fixed(Messages.private_roles, {
            assigner: Messages.assigner,
            assignee: Messages.assignee,
            follower: Messages.follower,
          }),
        }
      : {
          follower: { name: Messages.follower, api: 'employee/list', isSearch: true },
          label: list(Messages.labels, 'task-label/list', { bundle_id }),
        }),
  };
}
