import type { LocationObject } from 'expo-location';
import { defineTask, isTaskRegisteredAsync, unregisterTaskAsync } from 'expo-task-manager';
import type { Tracking } from './tracking.types';

const TASK = 'tracking';

/** Every start of the app loads this file. The rest is only loaded for users who are tracked. */
const load = () => import('./locationUpdates');

export const tracking: Tracking = {
  isAvailable: true,
  onMoved(listener) {
    defineTask<{ readonly locations: LocationObject[] }>(TASK, async ({ data, error }) => {
      if (!error) await listener(await (await load()).toTrackedFixes(data.locations));
    });
  },
  isOn: () => isTaskRegisteredAsync(TASK),
  start: async options => (await load()).startUpdates(TASK, options),
  async stop() {
    if (await isTaskRegisteredAsync(TASK)) await unregisterTaskAsync(TASK);
  },
  permission: {
    check: async () => (await load()).permission.check(),
    request: async () => (await load()).permission.request(),
  },
};
