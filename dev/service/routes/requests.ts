import type { Routes } from '../route';

const TABS = [
  { hash: 'waiting', key: '?status=0', name: 'Chờ duyệt', color: '#FFE4D9', textColor: '#FF7940' },
  { hash: 'approved', key: '?status=1', name: 'Đã duyệt', color: '#D2F5E4', textColor: '#1ECC78' },
  { hash: 'rejected', key: '?status=-1', name: 'Từ chối', color: '#FFCFD7', textColor: '#FF3E61' },
];

const TYPES = [
  { value: 'onleave', label: 'Nghỉ phép' },
  { value: 'overtime', label: 'Tăng ca' },
  { value: 'advance', label: 'Tạm ứng lương' },
];

export const routes: Routes = {
  'GET request/list-request-types': () =>
    TYPES.map(type => ({ ...type, parent_type: null, is_add_request: 1 })),

  /** There are no requests yet. */
  'GET request/employee-shift-request-tabs': () => TABS.map(tab => ({ ...tab, number_of_request: 0 })),
};
