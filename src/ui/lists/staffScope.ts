import { isUserBranch, isUserEmployee, isUserRegion } from '@/services/roles';
import type { Organization, Unit } from '@/state';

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
