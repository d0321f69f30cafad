import { isGone } from '@/services/rest/restError';
import type { Id } from '@/state';
import type { Load } from '@/ui/useLoad';
import { useRecord } from '@/ui/useRecord';

/** What holds for everybody who works a shift. Times are those of the service. */
export interface ShiftDefinition {
  readonly name?: string;
  readonly start_check_in_time?: string;
  readonly end_check_in_time?: string;
  readonly start_check_out_time?: string;
  readonly end_check_out_time?: string;
  /** In minutes, like `early_check_out`. */
  readonly lately_check_in?: number;
  readonly early_check_out?: number;
}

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
