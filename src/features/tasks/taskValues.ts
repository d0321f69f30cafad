import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/tasks';
import { asFlag, asName, asText, type Fields } from '@/records/changeRecord';
import { formatWithShopFormats } from '@/services/dates';
import type { Employee } from '@/state';
import { assigneesOf } from './assignees';
import type { Task } from './props';

/** What several people may be changing in a task at the same time. */
export interface TaskValues
  extends Pick<
    Task,
    'title' | 'description' | 'deadline' | 'location' | 'priority_obj' | 'status_obj' | 'is_task_approval'
  > {
  readonly assigned_user: readonly Employee[];
  readonly collaborator_objs: readonly Employee[];
  readonly labels: NonNullable<Task['labels']>;
}

export const taskFields: Fields<TaskValues> = {
  title: [Common.task, asText],
  description: [Messages.description, asText],
  deadline: [Messages.due_date, time => time && formatWithShopFormats(time).format('HH:mm DD/MM/YYYY')],
  location: [Common.address, asName],
  priority_obj: [Messages.priority, asName],
  status_obj: [Common.state, asName],
  is_task_approval: [Messages.mark_as_approval, asFlag],
  assigned_user: [Messages.assignee, people => people.map(({ name }) => name).join(', ')],
  collaborator_objs: 'list',
  labels: 'list',
};

export const toValues = (task: Task): TaskValues => ({
  title: task.title,
  description: task.description,
  deadline: task.deadline,
  location: task.location,
  priority_obj: task.priority_obj,
  status_obj: task.status_obj,
  is_task_approval: task.is_task_approval,
  assigned_user: assigneesOf(task),
  collaborator_objs: task.collaborator_objs ?? [],
  labels: task.labels ?? [],
});
