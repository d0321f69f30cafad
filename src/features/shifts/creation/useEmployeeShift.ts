import { useState } from 'react';
import { Messages as Common } from '@/messages/common';
import { getRequest, postRequest } from '@/services/rest/restClient';
import type { EmployeeShift, Id } from '@/state';
import { isSameId, presentRows } from '@/state/rows';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import type { ShiftCreationProps } from '../props';

interface Person {
  readonly id: Id;
  readonly name?: string;
}

interface Registration {
  readonly shift_id?: Id;
  readonly user_id?: Id;
  readonly branch_id?: Id;
  readonly working_day: string;
}

/** Nobody gets the same shift twice: whoever has it by now may have got it by a try whose answer was lost. */
async function register({ shift_id, branch_id, ...person }: Registration) {
  try {
    const body = { ...person, shift_id, branch_id: branch_id ?? null };
    await postRequest('shift/register-shift', body, { quiet: true });
  } catch (error) {
    const held = await getRequest(
      'shift/list-employee-shift',
      { ...person, branch_id },
      { quiet: true },
    ).then(
      ({ data }) => presentRows(data),
      () => [],
    );
    const isIt = (one: EmployeeShift) =>
      isSameId(one.shift_id, shift_id) && one.working_day === person.working_day;
    if (!held.some(isIt)) throw error;
  }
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
    send: () => register({ shift_id: shift?.id, user_id: employee?.id, branch_id, working_day }),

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
