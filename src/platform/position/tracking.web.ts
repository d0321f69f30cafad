import type { Tracking } from './tracking.types';

/** A web page can do nothing once it is closed. */
export const tracking: Tracking = {
  isAvailable: false,
  onMoved() {},
  isOn: async () => false,
  async start() {},
  async stop() {},
  permission: { check: async () => 'unavailable', request: async () => 'unavailable' },
};
