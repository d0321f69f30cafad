interface Branch {
  readonly id: number;
  readonly name: string;
}

export interface Shop {
  readonly id: number;
  readonly name: string;
  readonly username: string;
  readonly address: string;
  readonly branches: readonly Branch[];
  readonly onboardingSteps: readonly { readonly code: string; readonly title: string; is_done: number }[];
}

const onboardingSteps = () => [
  { code: 'COMPLETE_COMPANY_INFO', title: 'Hoàn tất thông tin công ty', is_done: 1 },
  { code: 'ADD_NEW_EMPLOYEE', title: 'Thêm nhân viên', is_done: 1 },
  { code: 'CREATE_SHIFTS', title: 'Tạo ca làm việc', is_done: 1 },
  { code: 'BROWSE_JOB_REQUEST', title: 'Duyệt yêu cầu của nhân viên', is_done: 0 },
];

export const createShops = (): Shop[] => [
  {
    id: 1,
    name: 'Cà phê Mây Trắng',
    username: 'maytrang',
    address: '12 Nguyễn Huệ, Quận 1, TP. Hồ Chí Minh',
    branches: [
      { id: 11, name: 'Quận 1' },
      { id: 12, name: 'Thủ Đức' },
      { id: 13, name: 'Đà Nẵng' },
    ],
    onboardingSteps: onboardingSteps(),
  },
  {
    id: 2,
    name: 'Tiệm bánh Hạt Dẻ',
    username: 'hatde',
    address: '7 Hai Bà Trưng, Quận 3, TP. Hồ Chí Minh',
    branches: [{ id: 21, name: 'Quận 3' }],
    onboardingSteps: onboardingSteps(),
  },
];
