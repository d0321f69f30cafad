import { signIns } from '../signIns';

type Role = 'MANAGER' | 'REGION' | 'BRANCH' | 'EMPLOYEE';

/** A person's membership in a shop. Somebody who works in two shops has two, with the same `user_id`. */
export interface Member {
  readonly id: number;
  readonly user_id: number;
  readonly shop_id: number;
  readonly branch_id: number;
  readonly client_role: Role;
  readonly name: string;
  readonly phone: string;
  readonly email: string;
  readonly setting: Record<string, unknown>;
}

/** Try `SERVICE_STAFF=5000 npm start` to see how the app works in a large company. */
const SIZE = Number(process.env.SERVICE_STAFF ?? 60);
const BRANCHES = 3;

const FAMILY = ['Nguyễn', 'Trần', 'Lê', 'Phạm', 'Hoàng', 'Phan', 'Vũ', 'Đặng', 'Bùi', 'Đỗ', 'Hồ'];
const MIDDLE = ['Minh', 'Thu', 'Gia', 'Ngọc', 'Thanh', 'Hải', 'Khánh'];
const GIVEN = [
  'An',
  'Bình',
  'Châu',
  'Dương',
  'Giang',
  'Hà',
  'Khang',
  'Linh',
  'My',
  'Nam',
  'Phúc',
  'Quân',
  'Thảo',
];

/** The lengths of the lists have no common factor, so the first thousand people all have different names. */
const nameOf = (at: number) => [FAMILY, MIDDLE, GIVEN].map(names => names[at % names.length]).join(' ');

const leaders: Readonly<Record<string, Role>> = {
  [signIns.manager]: 'MANAGER',
  [signIns.leadsRegion]: 'REGION',
  [signIns.leadsBranch]: 'BRANCH',
};

function createMember(at: number): Member {
  const phone = `0901${String(at + 1).padStart(6, '0')}`;
  return {
    id: 1001 + at,
    user_id: 5001 + at,
    shop_id: 1,
    branch_id: 11 + (at % BRANCHES),
    client_role: leaders[phone] ?? 'EMPLOYEE',
    name: nameOf(at),
    phone,
    email: `user${at + 1}@example.com`,
    setting: {
      clock_in_notification: true,
      clock_out_notification: true,
      late_clock_in_notification: true,
      over_clock_out_notification: true,
      share_location: false,
      auto_confirm_shift: false,
    },
  };
}

export function createMembers(): Member[] {
  const members = Array.from({ length: SIZE }, (_, at) => createMember(at));
  const elsewhere = members
    .filter(({ phone }) => phone === signIns.twoWorkplaces)
    .map(member => ({
      ...member,
      id: 1001 + SIZE,
      shop_id: 2,
      branch_id: 21,
      setting: { ...member.setting },
    }));
  return [...members, ...elsewhere];
}

/** Screens differ in which id they send: that of the user or that of the membership. */
export const findMember = (members: readonly Member[], id: unknown) =>
  members.find(({ user_id }) => `${user_id}` === id) ?? members.find(member => `${member.id}` === id);

/** Whoever wrote what the company starts with. */
export const authorId = (members: readonly Member[]) =>
  members.find(({ client_role }) => client_role === 'MANAGER')?.user_id ?? 0;

/** A person, as other records refer to them. */
export const personOf = (members: readonly Member[], user_id: number) => ({
  id: user_id,
  name: members.find(member => member.user_id === user_id)?.name,
});
