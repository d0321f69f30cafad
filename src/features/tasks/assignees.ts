import type { Task } from './props';

/** Tasks that were made long ago may have several. */
export const assigneesOf = ({ assigned_user }: Task) => [assigned_user ?? []].flat();

export const assigneeOf = (task: Task) => assigneesOf(task)[0];
