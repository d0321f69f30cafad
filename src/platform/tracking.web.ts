import type { Tracking } from './tracking.types';

/** A closed page learns nothing. */
export const tracking: Tracking = {
  isAvailable: false,
  onMoved() {},
  isOn: async () => false,
  async start() {},
  async stop() {},
  permission: { check: async () => 'unavailable', request: async () => 'unavailable' },
};
