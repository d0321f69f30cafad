import { isUserBranch, isUserEmployee, isUserRegion } from '@/services/roles';
import type { Id, Organization, Unit } from '@/state';

type Place = Partial<Pick<Unit, 'id'>>;

export interface StaffFilters {
  readonly region?: Place;
  readonly branch?: Place;
  readonly department?: Place;
  readonly position?: Place;
}

/** The part of the company outside which somebody of this role sees nobody. */
export function scopeOf(organization?: Organization): StaffFilters {
  if (!organization) return {};
  const { region_id, branch_id, branch_plus_ids } = organization;
  if (isUserEmployee(organization)) return { branch: { id: branch_id } };
  if (isUserBranch(organization) && !branch_plus_ids) return { branch: { id: branch_id } };
  if (isUserRegion(organization)) return { region: { id: region_id } };
  return {};
}

/** The ids of units that can be chosen, by kind; those of a kind without a list all can. */
export type Reach = Readonly<Record<string, readonly string[] | undefined>>;

const only = (...ids: readonly (Id | undefined)[]) => (ids.some(Boolean) ? ids.map(String) : undefined);

/** What somebody of this role has to choose from. */
export function reachOf(organization?: Organization): Reach {
  const { region, branch } = scopeOf(organization);
  const { branch_id, branch_plus_ids } = organization ?? {};
  const leadsSeveral = branch_plus_ids?.length && isUserBranch(organization);
  return {
    region: only(region?.id),
    branch: leadsSeveral ? only(branch_id, ...branch_plus_ids) : only(branch?.id),
  };
}
