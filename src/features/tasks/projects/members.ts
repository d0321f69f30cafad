import { useLoad } from '@/records/useLoad';
import { getRequest } from '@/services/rest/restClient';
import type { Employee, Id, Unit } from '@/state';
import type { ProjectDetail, ProjectUnit } from '../endpoints';

/** A project with everybody who takes part in it: by name, or by where they work. */
export interface Members {
  readonly name: string;
  readonly managers: readonly Employee[];
  readonly users: readonly Employee[];
  readonly branches: readonly Unit[];
  readonly departments: readonly Unit[];
  readonly positions: readonly Unit[];
}

export const noMembers: Members = {
  name: '',
  managers: [],
  users: [],
  branches: [],
  departments: [],
  positions: [],
};

const toUnits = (choices: readonly ProjectUnit[] = []) =>
  choices.map(({ value, label }): Unit => ({ id: value, name: label }));

const toMembers = (detail: ProjectDetail): Members & Pick<ProjectDetail, 'icon' | 'color'> => ({
  icon: detail.icon,
  color: detail.color,
  name: detail.name ?? '',
  managers: detail.managers ?? [],
  users: (detail.users ?? []).map(user => ({ ...user, id: user.id ?? user.user_id ?? '' })),
  branches: toUnits(detail.branches),
  departments: detail.departments ?? [],
  positions: toUnits(detail.positions),
});

export async function fetchMembers(bundle_id: Id) {
  const { data } = await getRequest('task-bundle/detail', { bundle_id }, { quiet: true });
  return data && toMembers(data);
}

/** A stored project; nothing for a new one. */
export const useProjectDetail = (bundle_id?: Id) =>
  useLoad(async () => (bundle_id === undefined ? undefined : fetchMembers(bundle_id)), String(bundle_id));
