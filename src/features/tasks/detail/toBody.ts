import type { FieldsOf } from '@/services/rest/endpoints';
import { idsOf } from '@/state/rows';
import { assigneesOf } from '../assignees';
import type { Task } from '../props';

/** A whole task, as the call takes it that writes one. What is left out, the service empties. */
export function toBody(task: Task): FieldsOf<'task/update'> {
  const assignees = idsOf(assigneesOf(task));
  return {
    task_id: task.id,
    title: task.title,
    description: task.description,
    priority_id: task.priority_obj?.id ?? null,
    status_id: task.status_obj?.id ?? '',
    duration: task.duration ?? 0,
    start_date: task.start_date,
    is_done: Number(task.is_done ?? 0),
    bundle_id: task.bundle_id,
    deadline: task.deadline || undefined,
    recurring_type: task.recurring_obj?.value,
    location: task.location?.name ? task.location : undefined,
    assigned_id: assignees[0] ?? null,
    assigner_ids: assignees.length > 1 ? assignees : undefined,
  };
}
