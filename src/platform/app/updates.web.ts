import type { Updates } from './updates.types';

/** A web page is always the newest version. */
export const updates: Updates = {
  sync: async () => null,
  getLabel: () => '',
  restart: async () => location.reload(),
};
