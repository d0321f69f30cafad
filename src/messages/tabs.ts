/*
 * Pairs short English and Vietnamese labels for the app's tabs.
 */
import { texts } from './catalogue';

export const Messages = texts({
  calendar: ['Calendar', 'Lịch'],
  employee: ['Employees', 'Nhân viên'],
  tabbar_account: ['More', 'Tài khoản'],
  tasks: ['Tasks', 'Giao việc'],
  work: ['Work', 'Làm việc'],
});
