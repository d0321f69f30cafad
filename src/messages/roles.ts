import { texts } from './catalogue';

/** By the service's name for them, in small letters. */
export const Roles = texts({
  branch: ['Branch manager', 'Trưởng chi nhánh'],
  employee: ['Employee', 'Nhân viên'],
  manager: ['Manager', 'Quản lý'],
  region: ['Region manager', 'Trưởng vùng'],
});
