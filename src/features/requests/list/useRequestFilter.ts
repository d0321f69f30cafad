import { useState } from 'react';
import { useSelector } from 'react-redux';
import { Messages } from '@/messages/common';
import { lastDayOfRecords } from '@/services/dates';
import { dayjs } from '@/services/dates/dayjs';
import { gotoRoute } from '@/services/navigation';
import { isUserManager, isUserRegion } from '@/services/session/roles';
import { type RequestFilter, selectors } from '@/state';
import { type FilterSelection, namesOf } from '@/subjects/filters/kinds';
import { type Period, toDay } from '@/ui/calendar/period';
import { useTicking } from '@/ui/useTicking';
import { toQuery } from './query';

const approver = { name: Messages.approver, key: 'approver', api: 'employee/list' as const, isSearch: true };

export interface Listing {
  readonly query: RequestFilter;
  /** Stays the same until people choose, while the query follows the day. */
  readonly list: string;
}

/** Which requests are listed: those since 30 days ago, until people choose. */
export function useRequestFilter() {
  const organization = useSelector(selectors.getUserOrganization);
  const lastDay = useTicking(lastDayOfRecords);
  // The first day stays: nothing goes from a list that somebody reads.
  const [firstDay] = useState(() => toDay(dayjs().subtract(30, 'day')));
  const [chosen, setChosen] = useState<Period>();
  const latest: Period = [firstDay, lastDay];
  const period = chosen ?? latest;
  const [filter, setFilter] = useState<FilterSelection>({});
  const seesBranches = isUserManager(organization) || isUserRegion(organization);

  return {
    period,
    lastDay,
    listing: { query: toQuery(period, filter), list: JSON.stringify([chosen, filter]) } satisfies Listing,
    chosen: namesOf(filter),
    /** Whoever goes back to the latest ones goes on seeing what is new. */
    choosePeriod: (next: Period) => setChosen(String(next) === String(latest) ? undefined : next),
    open: () =>
      gotoRoute('GENERAL_FILTER', {
        parents: ['employee', 'request_type', 'department', ...(seesBranches ? ['branch'] : []), 'approver'],
        customData: { approver },
        multiSelect: { department: true, branch: true },
        selectedData: filter,
        onFilter: setFilter,
      }),
  };
}
