import { useState } from 'react';
import type { Fix } from '@/platform/position/types';
import { getRequest } from '@/services/rest/restClient';
import type { EmployeeShift } from '@/state';
import type { Place } from '@/ui/map/points';
import { useLoad } from '@/ui/useLoad';

interface PathReply {
  /** The newest first. */
  readonly locations?: readonly { readonly location: Place; readonly created_at?: string }[];
}

async function fetchShiftPath(employee_shift_id: EmployeeShift['id']) {
  const { data } = await getRequest<PathReply | undefined>(
    'employee/employee-shift-path',
    { employee_shift_id },
    { quiet: true },
  );
  return data?.locations?.map(({ location, created_at }) => ({ created_at, ...location })).reverse();
}

/** Where the user has been during a shift: the positions stored by the service, and those since then. */
export function useShiftPath(shift?: EmployeeShift) {
  const [seen, setSeen] = useState<readonly Fix[]>([]);
  const id = shift?.id === 'on_call' ? undefined : shift?.id;
  const { data = [], ...load } = useLoad<readonly Place[]>(
    async () => (id ? fetchShiftPath(id) : undefined),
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
