import type { Position } from '@/platform/position/types';

const allowed = async () => 'granted' as const;

/** Replaces `@/platform/position` by a device that knows its position. */
export const position: Position = {
  permission: { check: allowed, request: allowed },
  read: async () => ({ latitude: 10.8, longitude: 106.7, timestamp: Date.now(), mocked: false }),
  watch: () => () => {},
};
