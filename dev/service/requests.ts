/*
 * Answers with the tabs above the list of requests, each with a count of zero.
 */
import type { Routes } from './route';

/**
 * The `status` in each `key` is that of stored requests: 0, 1 or -1.
 */
const TABS = [
  { hash: 'waiting', key: '?status=0', name: 'Chờ duyệt', color: '#FFE4D9', textColor: '#FF7940' },
  { hash: 'approved', key: '?status=1', name: 'Đã duyệt', color: '#D2F5E4', textColor: '#1ECC78' },
  { hash: 'rejected', key: '?status=-1', name: 'Từ chối', color: '#FFCFD7', textColor: '#FF3E61' },
];

export const requestRoutes: Routes = {
  /** Nobody has asked for anything yet. */
  'GET request/employee-shift-request-tabs': () => TABS.map(tab => ({ ...tab, number_of_request: 0 })),
};
