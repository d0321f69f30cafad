import type { Updates } from './updates.types';

/** A page is always the newest. */
export const updates: Updates = {
  sync: async () => null,
  getLabel: () => '',
  restart: async () => location.reload(),
};
