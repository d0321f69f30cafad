import { useState } from 'react';
import { useSelector } from 'react-redux';
import { Messages } from '@/messages/clockRecords';
import { Messages as Common } from '@/messages/common';
import { usePages } from '@/records/usePages';
import { gotoRoute } from '@/services/navigation';
import { isUserBranch, isUserEmployee } from '@/services/session/roles';
import { type Id, selectors } from '@/state';
import { chosenOf, type FilterSelection, namesOf } from '@/subjects/filters/kinds';
import type { Period } from '@/ui/calendar/period';
import { useIntl } from '@/ui/intl';
import type { ClockHistoryProps } from '../props';

interface Chosen {
  readonly id?: Id;
  readonly name?: string;
}

interface Choice {
  readonly user?: Chosen;
  readonly branch?: Chosen;
  readonly department?: Chosen;
}

const ofKind = (selection: FilterSelection, kind: string) =>
  chosenOf(selection, kind)[0] as Chosen | undefined;

/** The clock records of a period, as far as the user may see them, narrowed by a filter. */
export function useClockRecords(
  [from, to]: Period,
  { selectedDepartment, showPositionFilterOnly }: ClockHistoryProps,
) {
  const { formatMessage } = useIntl();
  const organization = useSelector(selectors.getUserOrganization);
  const [choice, setChoice] = useState<Choice>({ department: selectedDepartment });
  const isEmployee = isUserEmployee(organization);
  const pages = usePages({
    path: 'time-keeper/list-timekeeper-log',
    query: {
      shop_id: organization?.shop_id ?? '',
      from_date: from === to ? '' : from,
      to_date: to,
      user_id: choice.user?.id,
      department_id: choice.department?.id,
      branch_id: choice.branch?.id,
    },
  });

  const sorted_by = {
    name: Messages.sorted_by,
    data: [
      { id: 'all', name: formatMessage(Common.all) },
      { id: 'personal', name: formatMessage(Common.personal) },
    ],
  };
  function apply(selection: FilterSelection) {
    const order = ofKind(selection, 'sorted_by')?.id;
    const isOwn = isEmployee || (order !== undefined && order !== 'all');
    setChoice({
      user: isOwn ? organization : ofKind(selection, 'employee'),
      branch: ofKind(selection, 'branch'),
      department: ofKind(selection, 'department'),
    });
  }
  const selectedData = {
    employee: choice.user?.name ? { ...choice.user } : undefined,
    department: choice.department && { ...choice.department },
    branch: choice.branch && { ...choice.branch },
  };
  const openFilter = () =>
    gotoRoute('GENERAL_FILTER', {
      parents: ['branch', 'department', 'employee', ...(isEmployee ? [] : ['sorted_by'])],
      customData: isEmployee ? undefined : { sorted_by },
      selectedData,
      onFilter: apply,
    });
  // Employees see nobody else anyway.
  const filteredBy = namesOf(isEmployee ? { ...selectedData, employee: undefined } : selectedData);

  // A page of rows makes a new `pages`, and the top bar holds this function.
  const { reload: loadAgain } = pages;
  /** Whoever reloads the list wants to see all of it again. */
  function reload(): undefined {
    const keepsBranch = isUserBranch(organization) || showPositionFilterOnly;
    setChoice({ branch: keepsBranch ? choice.branch : undefined });
    loadAgain();
  }
  return { pages: { ...pages, reload }, reload, openFilter, filteredBy };
}
