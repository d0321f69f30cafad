import type { LocalNotifications } from './localNotifications.types';

/** A page can't leave a notification behind for later. */
export const localNotifications: LocalNotifications = {
  async setUp() {},
  async schedule() {},
  async cancel() {},
  async dismiss() {},
  async cancelAll() {},
};
