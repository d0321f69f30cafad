import { texts } from './catalogue';

/** The company's regions, branches, departments and positions. */
export const Messages = texts({
  add_region: ['Name', 'Tên vùng'],
  branchs: ['Branches', 'Chi nhánh'],
  departments: ['Departments', 'Phòng ban'],
  no_branches: ['No branches yet', 'Chưa có chi nhánh nào'],
  no_departments: ['No departments yet', 'Không có phòng ban nào'],
  no_positions: ['No positions yet', 'Chưa có chức vụ nào'],
  no_regions: ['No regions yet', 'Chưa có vùng nào'],
  positions: ['Positions', 'Chức vụ'],
  regions: ['Regions', 'Vùng'],
});
