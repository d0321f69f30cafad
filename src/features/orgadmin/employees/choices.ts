import type { MessageEntry } from '@/messages/catalogue';
import { Messages } from '@/messages/employees';
import { Messages as Lists } from '@/messages/lists';
import type { Path } from '@/services/rest/endpoints';
import { isUserBranch, isUserManager, isUserRegion } from '@/services/session/roles';
import type { Organization } from '@/state';
import type { ChoiceName, Places } from '@/subjects/employees/values';

interface Choice {
  readonly name: ChoiceName;
  readonly label: MessageEntry;
  readonly api: Path;
  readonly isPaging?: boolean;
  /** The places by which the list is narrowed. */
  readonly within?: readonly ('region_id' | 'branch_id' | 'department_id')[];
  readonly isOpenTo?: (organization?: Organization) => boolean;
}

/** What an employee belongs to. Each is selected from a list. */
export const choices: readonly Choice[] = [
  { name: 'group', label: Messages.group_access, api: 'group/list' },
  { name: 'region', label: Lists.region, api: 'region/list', isOpenTo: isUserManager },
  {
    name: 'branch',
    label: Lists.branch,
    api: 'branch/list',
    isPaging: true,
    within: ['region_id'],
    isOpenTo: organization => isUserManager(organization) || isUserRegion(organization),
  },
  {
    name: 'department',
    label: Lists.department,
    api: 'department/list-departments',
    within: ['branch_id'],
  },
  {
    name: 'position',
    label: Lists.position,
    api: 'position/list-position-v2',
    within: ['department_id', 'branch_id'],
  },
];

/** Heads of a region or branch select within it, even if the form names none. */
export function paramsOf({ within = [] }: Choice, places: Places, organization?: Organization) {
  const ids = {
    region_id: places.region?.id ?? (isUserRegion(organization) ? organization?.region_id : undefined),
    branch_id: places.branch?.id ?? (isUserBranch(organization) ? organization?.branch_id : undefined),
    department_id: places.department?.id,
  };
  return { is_all: 1, ...Object.fromEntries(within.map(name => [name, ids[name]])) };
}
