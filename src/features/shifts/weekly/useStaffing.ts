import { back, getComponentId, gotoRoute } from '@/services/navigation';
import { behindSpinner } from '@/services/notices/overlays';
import { postRequest } from '@/services/rest/restClient';
import type { Employee, Id } from '@/state';
import { tellCreated } from '@/ui/stored';
import { useSubmit } from '@/ui/useSubmit';
import type { StaffedShiftDay } from '../records';

interface Place {
  readonly shift: string;
  readonly branch_id: Id;
  readonly week: string;
}

/** Puts employees on a day of the shift. Their list stays open until the service has accepted them. */
export function useStaffing(place: Place) {
  const { submit } = useSubmit();
  return ({ id: shift_week_id, shift_id, working_day, employees }: StaffedShiftDay) => {
    const onMultiSelectDone = (chosen: readonly Employee[]) => {
      if (!chosen.length) return back(list);
      const body = { ...place, shift_week_id, user_ids: chosen.map(({ id }) => id) };
      void submit(() => behindSpinner(postRequest('shift/register-shift', body)), {
        onSent() {
          back(list);
          tellCreated('employeeShift');
        },
        isRepeatable: true,
      });
    };
    gotoRoute('ADD_EMPLOYEE_TO_SHIFT', {
      api: 'employee-list/list-by-shift-assignment',
      params: { branch_id: place.branch_id, is_only_branch: 1, shift_id, is_quit: 0, working_day },
      onePage: true,
      showPositionFilterOnly: true,
      excludes: employees,
      multiSelect: true,
      onMultiSelectDone,
    });
    const list = getComponentId();
  };
}
