import { type Announcement, createAnnouncements } from './announcements';
import { createRules } from './articles';
import type { ClockRecord } from './clocks';
import { createMembers, type Member } from './members';
import { createNotifications, type Notification } from './notifications';
import type { Profile } from './profiles';
import { createProjects } from './projects';
import { DAY_TIME, serverTime } from './serverTime';
import { createShiftKinds, createShifts, type EmployeeShift, type ShiftKind } from './shifts';
import { createShops, type Shop } from './shops';

export type { Member } from './members';
export type { EmployeeShift } from './shifts';

/** Everything that the service knows. The routes change it in place. */
export interface Company {
  readonly shops: Shop[];
  readonly members: Member[];
  /** The profiles that have been changed, by user id. */
  readonly profiles: Map<number, Profile>;
  readonly shiftKinds: ShiftKind[];
  readonly shifts: EmployeeShift[];
  /** The events since the service has started. Earlier ones are only recorded in the shifts. */
  readonly clocks: ClockRecord[];
  /** The shifts whose staff has been confirmed, by branch and week. */
  readonly confirmations: Set<string>;
  readonly notifications: readonly Notification[];
  readonly announcements: Announcement[];
  readonly rules: ReturnType<typeof createRules>;
  readonly projects: ReturnType<typeof createProjects>;
  /** The passwords that have been changed, by e-mail address. At first, everybody has the same. */
  readonly passwords: Map<string, string>;
  /** The users who have entered a correct code, and may use it to sign in once. */
  readonly proven: Set<unknown>;
}

export function createCompany(): Company {
  const members = createMembers();
  const now = serverTime();
  const author = members.find(({ client_role }) => client_role === 'MANAGER')?.user_id ?? 0;
  return {
    shops: createShops(),
    members,
    profiles: new Map(),
    shiftKinds: createShiftKinds(),
    shifts: createShifts(members, now),
    clocks: [],
    confirmations: new Set(),
    notifications: createNotifications(members, now),
    announcements: createAnnouncements(author, now),
    rules: createRules(now.subtract(90, 'day').format(DAY_TIME), author),
    projects: createProjects(),
    passwords: new Map(),
    proven: new Set(),
  };
}
