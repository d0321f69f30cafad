import { isUserBranch, isUserManager, isUserRegion } from '@/services/session/roles';
import type { Organization } from '@/state';
import type { AnnouncementRoom } from '../props';

const leads = { shop: isUserManager, region: isUserRegion, branch: isUserBranch };

/** The announcements of a room are changed by those who lead what it belongs to. */
export function mayChange({ room_role }: AnnouncementRoom, organization?: Organization) {
  const role = room_role?.role ?? '';
  return Object.hasOwn(leads, role) && leads[role as keyof typeof leads](organization);
}
