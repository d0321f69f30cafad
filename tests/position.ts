import type { Position } from '@/platform/position.types';

const allowed = async () => 'granted' as const;

/** In place of `@/platform/position`, for a device that knows where it is. */
export const position: Position = {
  permission: { check: allowed, request: allowed },
  read: async () => ({ latitude: 10.8, longitude: 106.7, timestamp: Date.now(), mocked: false }),
  watch: () => () => {},
};
