import { useState } from 'react';
import { Messages as Common } from '@/messages/common';
import { postRequest } from '@/services/rest/restClient';
import type { EmployeeShift, Id } from '@/state';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import type { ShiftCreationProps } from '../props';

interface Person {
  readonly id: Id;
  readonly name?: string;
}

/** One employee on one shift. Which shifts they can take depends on who they are. */
export function useEmployeeShift({ data, selectedBranch, department_id }: ShiftCreationProps) {
  const { formatMessage } = useIntl();
  const { working_day, user_id, name, user_info } = data;
  const [employee, setEmployee] = useState<Person | undefined>(user_id ? { id: user_id, name } : undefined);
  const [shift, setShift] = useState<EmployeeShift>();
  const branch_id = user_info?.branch_id ?? selectedBranch?.id;
  const { errors, check } = useChecks({
    employee: !employee,
    shift: !shift && formatMessage(Common.select_shift),
  });
  return {
    check,
    /** Nobody gets the same shift twice. */
    send: () =>
      postRequest('shift/register-shift', {
        shift_id: shift?.id,
        user_id: employee?.id,
        branch_id: branch_id ?? null,
        working_day,
      }),

    employee,
    staff: { selectedDepartment: { id: department_id }, selectedBranch },
    chooseEmployee(chosen: Person) {
      setEmployee(chosen);
      setShift(undefined);
    },
    shift,
    setShift,
    offer: {
      working_day,
      user_id: employee?.id,
      department_id: department_id ?? 'null',
      branch_id: branch_id ?? 'null',
    },
    errors,
  };
}
export type EmployeeShiftForm = ReturnType<typeof useEmployeeShift>;
