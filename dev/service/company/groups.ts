/** The role of a group decides what its members may do in the app. */
export const groups = [
  { id: 61, name: 'Quản lý', client_role: 'MANAGER' },
  { id: 62, name: 'Trưởng chi nhánh', client_role: 'BRANCH' },
  { id: 64, name: 'Trưởng vùng', client_role: 'REGION' },
  { id: 63, name: 'Nhân viên', client_role: 'EMPLOYEE' },
] as const;
