import type { Load } from '@/records/useLoad';
import { useRecord } from '@/records/useRecord';
import { isGone } from '@/services/rest/restError';
import type { Id } from '@/state';
import type { ShiftDefinition } from '../endpoints';

/**
 * With a day, "YYYY-MM-DD", its times are those of that day. Empty if it can't be had, for instance because the kind of
 * shift was deleted: what was clocked in the shift still shows.
 */
export function useShiftDefinition(id?: Id, show_by_date?: string): Load<ShiftDefinition> {
  const load = useRecord('shift/detail-shift', { id, show_by_date });
  return {
    ...load,
    data: load.data ?? (load.isLoading ? undefined : {}),
    error: isGone(load.error) ? undefined : load.error,
  };
}
