import type { TaskPrivilege } from '@/state/taskRecords';
import type { Task } from './props';

export type Rights = Readonly<Record<string, unknown>>;

/**
 * What the user's roles in a task allow together. The first role decides which rights there are. Undefined if the
 * project's rights or the roles aren't known.
 */
export function rightsOf(
  project: TaskPrivilege | undefined,
  { permission: roles = [] }: Task,
): Rights | undefined {
  const [first] = roles;
  if (!project || first === undefined) return undefined;
  const grants = roles.map(role => (project[role] ?? {}) as Rights);
  const names = Object.keys(grants[0] ?? {});
  return Object.fromEntries(names.map(name => [name, grants.some(grant => Boolean(grant[name]))]));
}
