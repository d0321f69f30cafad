import type { Updates } from './updates.types';

let isRestarting = false;

/** Meanwhile a step through the browser's history would stop the restart. */
export const isLeaving = () => isRestarting;

/** A web page is always the newest version. */
export const updates: Updates = {
  sync: async () => null,
  getLabel: () => '',
  async restart() {
    isRestarting = true;
    location.reload();
  },
};
