import { isUserBranch, isUserEmployee, isUserRegion } from '@/services/session/roles';
import type { Id, Organization, Unit } from '@/state';

type Place = Partial<Pick<Unit, 'id'>>;

export interface StaffFilters {
  readonly region?: Place;
  readonly branch?: Place;
  readonly department?: Place;
  readonly position?: Place;
}

/** The region or branch to which a user's role limits what they see. */
export function scopeOf(organization?: Organization): StaffFilters {
  if (!organization) return {};
  const { region_id, branch_id, branch_plus_ids } = organization;
  if (isUserEmployee(organization)) return { branch: { id: branch_id } };
  if (isUserBranch(organization) && !branch_plus_ids) return { branch: { id: branch_id } };
  if (isUserRegion(organization)) return { region: { id: region_id } };
  return {};
}

/** The ids of the units that can be selected, by kind. A kind without a list has no limit. */
export type Reach = Readonly<Record<string, readonly string[] | undefined>>;

const only = (...ids: readonly (Id | undefined)[]) => (ids.some(Boolean) ? ids.map(String) : undefined);

/** The units from which a user with this role can select. */
export function reachOf(organization?: Organization): Reach {
  const { region, branch } = scopeOf(organization);
  const { branch_id, branch_plus_ids } = organization ?? {};
  const leadsSeveral = branch_plus_ids?.length && isUserBranch(organization);
  return {
    region: only(region?.id),
    branch: leadsSeveral ? only(branch_id, ...branch_plus_ids) : only(branch?.id),
  };
}
