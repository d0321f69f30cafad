import type { MemberCall } from '../route';
import { tasksOf } from './tasks';

/** The index with which a task stands beside the one that it was dropped next to. */
export function placeOf({ company, body }: MemberCall) {
  const column = tasksOf(company)
    .filter(({ id, status_id }) => `${status_id}` === `${body.status_id}` && `${id}` !== `${body.task_id}`)
    .sort((one, other) => other.sort_index - one.sort_index);
  const at = column.findIndex(({ id }) => `${id}` === `${body.sort_task_id}`);
  const beside = column[at]?.sort_index;
  if (beside === undefined) return undefined;
  const step = body.position === 'last' ? 1 : -1;
  return (beside + (column[at + step]?.sort_index ?? beside - 2 * step)) / 2;
}
