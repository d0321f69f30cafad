import type { LocalNotifications } from './localNotifications.types';

/** A page can't leave a notification behind for later. */
export const localNotifications: LocalNotifications = {
  onDelivered() {},
  async createChannel() {},
  async schedule() {},
  async cancelAll() {},
};
