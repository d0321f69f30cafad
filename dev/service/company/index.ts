import type { ClockRecord } from './clocks';
import { createMembers, type Member } from './members';
import { createNotifications, type Notification } from './notifications';
import type { Profile } from './profiles';
import { serverTime } from './serverTime';
import { createShiftKinds, createShifts, type EmployeeShift, type ShiftKind } from './shifts';
import { createShops, type Shop } from './shops';

export type { Member } from './members';
export type { EmployeeShift } from './shifts';

/** What several areas share. The routes change it in place. What one area keeps is a part (`part.ts`). */
export interface Company {
  /** The company with which the service has started, if this one was founded since. It has nothing made up. */
  readonly first?: Company;
  readonly shops: Shop[];
  readonly members: Member[];
  /** The profiles that have been changed, by user id. */
  readonly profiles: Map<number, Profile>;
  readonly shiftKinds: ShiftKind[];
  readonly shifts: EmployeeShift[];
  /** The events since the service has started. Earlier ones are only recorded in the shifts. */
  readonly clocks: ClockRecord[];
  /** Forgotten shifts stay open until an app asks for their end. */
  readonly isPatient?: boolean;
  readonly notifications: Notification[];
  /** The users who have entered a correct code, and may use it to sign in once. */
  readonly proven: Set<unknown>;
}

export function createCompany(): Company {
  const members = createMembers();
  const now = serverTime();
  return {
    shops: createShops(),
    members,
    profiles: new Map(),
    shiftKinds: createShiftKinds(),
    shifts: createShifts(members, now),
    clocks: [],
    notifications: createNotifications(members, now),
    proven: new Set(),
  };
}
