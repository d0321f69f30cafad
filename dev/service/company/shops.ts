/*
 * Creates the two shops with their branches, regions, departments and positions, and the list of
 * onboarding steps. The second shop has hardly any units, so code that looks up a region,
 * department or position must cope with finding none.
 */
import { quote } from '../speech';

/** A region, branch, department or position. */
export interface Unit {
  readonly id: number;
  readonly name: string;
  readonly description?: string;
}

interface Branch extends Unit {
  readonly region?: Unit;
}

/**
 * The lists themselves can be changed, though not replaced. In an onboarding step, only `is_done`
 * can be written.
 */
export interface Shop {
  readonly id: number;
  readonly name: string;
  readonly username: string;
  readonly address: string;
  readonly regions: Unit[];
  readonly branches: Branch[];
  readonly departments: Unit[];
  readonly positions: Unit[];
  readonly onboardingSteps: readonly { readonly code: string; readonly title: string; is_done: number }[];
}

/**
 * The argument decides the first three steps only; the last two start as 0 in either case.
 */
export const onboardingSteps = (is_done: 0 | 1) => [
  { code: 'COMPLETE_COMPANY_INFO', title: 'Hoàn tất thông tin công ty', is_done },
  { code: 'ADD_NEW_EMPLOYEE', title: 'Thêm nhân viên', is_done },
  { code: 'CREATE_SHIFTS', title: 'Tạo ca làm việc', is_done },
  { code: 'BROWSE_JOB_REQUEST', title: 'Duyệt yêu cầu của nhân viên', is_done: 0 },
  { code: 'SCHEDULE_DEMO', title: 'Đặt lịch tư vấn', is_done: 0 },
];

/**
 * Each call of `createShops` uses these same two objects, both in `regions` and in the branches,
 * so a change to one would show everywhere.
 */
const south = { id: 31, name: 'Miền Nam', description: 'Từ Bình Thuận trở vào' };
const centre = { id: 32, name: 'Miền Trung' };

/**
 * The order of `positions` matters: `createProfile` finds a position by the index of the role in
 * `ROLES`, so EMPLOYEE, at index 2, gets id 53.
 */
export const createShops = (): Shop[] => [
  {
    id: 1,
    name: 'Cà phê Mây Trắng',
    username: 'maytrang',
    address: '12 Nguyễn Huệ, Quận 1, TP. Hồ Chí Minh',
    regions: [south, centre],
    branches: [
      { id: 11, name: 'Quận 1', region: south },
      { id: 12, name: 'Thủ Đức', region: south },
      { id: 13, name: 'Đà Nẵng', region: centre },
    ],
    departments: [
      { id: 41, name: quote('Phục vụ') },
      { id: 42, name: 'Pha chế', description: 'Quầy cà phê và trà' },
      { id: 43, name: 'Bếp' },
    ],
    positions: ['Quản lý', 'Trưởng chi nhánh', 'Phục vụ', 'Trưởng vùng'].map((name, at) => ({
      id: 51 + at,
      name: quote(name),
    })),
    onboardingSteps: onboardingSteps(1),
  },
  {
    id: 2,
    name: 'Tiệm bánh Hạt Dẻ',
    username: 'hatde',
    address: '7 Hai Bà Trưng, Quận 3, TP. Hồ Chí Minh',
    regions: [],
    branches: [{ id: 21, name: 'Quận 3' }],
    departments: [],
    positions: [],
    onboardingSteps: onboardingSteps(1),
  },
];
