import type { LocalNotifications } from './localNotifications.types';

/** Web pages can't schedule notifications. */
export const localNotifications: LocalNotifications = {
  async setUp() {},
  async schedule() {},
  async cancel() {},
  async dismiss() {},
  async cancelAll() {},
};
