import { useSyncExternalStore } from 'react';
import { watchTime } from '@/services/dates/watchTime';

/** What depends on the time. The component only renders again when it has changed. */
export const useTicking = <T extends string | number | boolean>(read: () => T) =>
  useSyncExternalStore(watchTime, read);
