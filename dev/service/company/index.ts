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

/** Everything that the service knows. Routes change it in place. */
export interface Company {
  readonly shops: Shop[];
  readonly members: Member[];
  /** By user id, of those whom somebody has changed. */
  readonly profiles: Map<number, Profile>;
  readonly shiftKinds: ShiftKind[];
  readonly shifts: EmployeeShift[];
  /** Those made since the start; earlier ones stand in their shifts. */
  readonly clocks: ClockRecord[];
  /** Shifts whose staff is settled, by branch and week. */
  readonly confirmations: Set<string>;
  readonly notifications: readonly Notification[];
  readonly announcements: Announcement[];
  readonly rules: ReturnType<typeof createRules>;
  readonly projects: ReturnType<typeof createProjects>;
  /** By e-mail address, where it is no longer the one that everybody has at first. */
  readonly passwords: Map<string, string>;
  /** Who has shown a right code, and may sign in with that once. */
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
