import { useState } from 'react';
import { Messages as Common } from '@/messages/common';
import { createOnce } from '@/records/createOnce';
import { rowsOfGroups } from '@/records/newRows';
import { useLoad } from '@/records/useLoad';
import { getRequest } from '@/services/rest/restClient';
import { useChecks } from '@/ui/form/useChecks';
import { useIntl } from '@/ui/intl';
import type { ShiftCreationProps } from '../props';
import type { Scope, ShiftAssignment } from '../records';

/** The scope of the assignment that was chosen last; undefined until it has loaded. */
function useScope(assignment?: ShiftAssignment) {
  const load = useLoad(async () => {
    if (!assignment) return;
    const { id } = assignment;
    const path = 'shift/list-shift-assignment-with-shift';
    const { data } = await getRequest(path, { id }, { quiet: true });
    const { branches = [], departments = [], positions = [] } = data ?? {};
    return { id, scope: { branches, departments, positions } };
  }, String(assignment?.id));
  const isCurrent = load.data?.id === assignment?.id;
  return { load, scope: isCurrent ? load.data?.scope : undefined };
}

/** A shift that is offered to the staff of some branches, departments and positions. */
export function useOpenShift({ data, selectedBranch, department_id }: ShiftCreationProps) {
  const { formatMessage } = useIntl();
  const { working_day } = data;
  const [assignment, setAssignment] = useState<ShiftAssignment>();
  const [total_employees, setTotal] = useState('');
  const [changes, setChanges] = useState<Partial<Scope>>({});
  const [publishing, setPublishing] = useState<'auto' | 'manual'>('auto');
  const { load, scope } = useScope(assignment);
  const chosen = scope && { ...scope, ...changes };
  const { errors, check } = useChecks({
    total_employees: !/^\d*[1-9]\d*$/.test(total_employees.trim()),
    shift: !assignment && formatMessage(Common.select_shift),
    scope: !scope,
  });
  return {
    check,
    send: () =>
      createOnce(
        'open-shift/create',
        {
          shift_id: assignment?.shift.id ?? null,
          working_day,
          total_employees,
          branch_ids: chosen?.branches.map(({ value }) => value),
          department_ids: chosen?.departments.map(({ id }) => id),
          position_ids: chosen?.positions.map(({ value }) => value),
          is_draft: publishing === 'manual' ? 1 : 0,
        },
        {
          path: 'open-shift/list',
          query: { start_date: working_day, end_date: working_day },
          toRows: rowsOfGroups,
          // Others may offer the same to their own branch, which the list doesn't show.
          nameOf: shift => `${shift.shift_name} (${shift.total_employees})`,
        },
      ),

    assignment,
    chooseAssignment(one: ShiftAssignment) {
      setAssignment(one);
      setChanges({});
    },
    offer: { working_day, department_id: department_id ?? 'null', branch_id: selectedBranch?.id ?? 'null' },
    total_employees,
    setTotal,
    load,
    /** All from whom to choose, and who is chosen. */
    scope,
    chosen,
    changeScope: (part: Partial<Scope>) => setChanges(held => ({ ...held, ...part })),
    publishing,
    setPublishing,
    errors,
  };
}
export type OpenShiftForm = ReturnType<typeof useOpenShift>;
