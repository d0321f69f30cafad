import type { Member } from './members';
import type { Shop } from './shops';

/** What the workplace has recorded about a person. */
export interface Profile {
  readonly identification: string;
  readonly department_id?: number;
  readonly position_id?: number;
  readonly birthday?: string;
  readonly address?: string;
  /** "1" male, "0" female, "2" other. */
  readonly sex?: string;
  readonly phones: readonly { readonly id: number; readonly name: string; readonly os: string }[];
  /** 1 for a person who has been invited, but has never signed in. */
  readonly is_not_login_before: 0 | 1;
}

const ROLES = ['MANAGER', 'BRANCH', 'EMPLOYEE', 'REGION'];

/** The profile of a person that has not been changed yet. */
export function createProfile({ departments, positions }: Shop, member: Member): Profile {
  const { id, user_id, client_role } = member;
  const isInvited = user_id % 9 === 0;
  const phones = [
    { id: user_id * 10, name: 'Galaxy A54', os: 'Android' },
    { id: user_id * 10 + 1, name: 'iPhone 13', os: 'iOS' },
  ];
  return {
    identification: `NV${id}`,
    department_id: departments[user_id % departments.length]?.id,
    position_id: positions[ROLES.indexOf(client_role)]?.id,
    birthday: `19${80 + (user_id % 20)}-05-12 00:00:00`,
    sex: user_id % 2 ? '1' : '0',
    address: `${user_id % 200} Lê Lợi, Quận 1`,
    phones: isInvited ? [] : phones.slice(0, 1 + (user_id % 2)),
    is_not_login_before: isInvited ? 1 : 0,
  };
}
