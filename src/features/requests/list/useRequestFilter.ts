import { useState } from 'react';
import { useSelector } from 'react-redux';
import { Messages } from '@/messages/common';
import { lastDayOfRecords } from '@/services/dates';
import { dayjs } from '@/services/dates/dayjs';
import { gotoRoute } from '@/services/navigation';
import { isUserManager, isUserRegion } from '@/services/session/roles';
import { selectors } from '@/state';
import { type FilterSelection, namesOf } from '@/subjects/filters/kinds';
import { type Period, toDay } from '@/ui/calendar/period';
import { useTicking } from '@/ui/useTicking';
import { toQuery } from './query';

const approver = { name: Messages.approver, key: 'approver', api: 'employee/list' as const, isSearch: true };

const latestPeriod = (): Period => [toDay(dayjs().subtract(30, 'day')), lastDayOfRecords()];

/**
 * Which requests are listed: those of the last 30 days, until people choose. `onChange` hears of every choice. A new day
 * waits until nobody `isSelecting` any more: a list of other days begins at its top.
 */
export function useRequestFilter(onChange: () => void, isSelecting: boolean) {
  const organization = useSelector(selectors.getUserOrganization);
  const lastDay = useTicking(lastDayOfRecords);
  const [latest, setLatest] = useState(latestPeriod);
  if (latest[1] !== lastDay && !isSelecting) setLatest(latestPeriod());
  const [chosen, setChosen] = useState<Period>();
  const period = chosen ?? latest;
  const [filter, setFilter] = useState<FilterSelection>({});
  const seesBranches = isUserManager(organization) || isUserRegion(organization);

  return {
    period,
    lastDay: latest[1],
    query: toQuery(period, filter),
    chosen: namesOf(filter),
    choosePeriod(from: string, to: string) {
      if (from === period[0] && to === period[1]) return;
      setChosen([from, to]);
      onChange();
    },
    open: () =>
      gotoRoute('GENERAL_FILTER', {
        parents: ['employee', 'request_type', 'department', ...(seesBranches ? ['branch'] : []), 'approver'],
        customData: { approver },
        multiSelect: { department: true, branch: true },
        selectedData: filter,
        onFilter(selection: FilterSelection) {
          setFilter(selection);
          onChange();
        },
      }),
  };
}
