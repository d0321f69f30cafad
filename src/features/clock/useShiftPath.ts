import { useState } from 'react';
import type { Fix } from '@/platform/position/types';
import { fetchShiftPath } from '@/services/shiftPath';
import type { EmployeeShift } from '@/state';
import type { Place } from '@/ui/map/points';
import { useLoad } from '@/ui/useLoad';

/** Where the user has been during a shift: the positions stored by the service, and those since then. */
export function useShiftPath(shift?: EmployeeShift) {
  const [seen, setSeen] = useState<readonly Fix[]>([]);
  const id = shift?.id === 'on_call' ? undefined : shift?.id;
  const { data = [], ...load } = useLoad<readonly Place[]>(
    async () => (id ? (await fetchShiftPath(id))?.reverse() : undefined),
    String(id),
  );
  return {
    ...load,
    path: [...data, ...seen],
    lengthen: (fix?: Fix) => {
      if (shift && fix) setSeen(fixes => [...fixes, fix]);
    },
  };
}
