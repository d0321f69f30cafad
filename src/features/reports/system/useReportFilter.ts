import { useState } from 'react';
import { dayjs } from '@/services/dates/dayjs';
import { gotoRoute } from '@/services/navigation';
import { choosePeriod } from '@/ui/calendar/choosePeriod';
import { type Period, toDay } from '@/ui/calendar/period';
import { chosenOf, type FilterSelection } from '@/ui/filters/kinds';

const kinds = ['department', 'branch', 'position'];

const idsOf = (selection: FilterSelection, kind: string) => {
  const ids = chosenOf(selection, kind).flatMap(({ id }) => id ?? []);
  return ids.length ? ids : undefined;
};

/** Plans reach into the next month. */
const getLastDay = () => toDay(dayjs().add(30, 'day').endOf('month'));

/** Whom a report is about, and when. Either stays when the other changes. */
export function useReportFilter() {
  const [selection, setSelection] = useState<FilterSelection>({});
  const [period, setPeriod] = useState<Period>();
  return {
    period,
    query: {
      branch_ids: idsOf(selection, 'branch'),
      department_ids: idsOf(selection, 'department'),
      position_ids: idsOf(selection, 'position'),
      first_day: period?.[0],
      last_day: period?.[1],
    },
    /** The chosen units, for people to read. */
    names: kinds.flatMap(kind => chosenOf(selection, kind).map(({ name }) => String(name))),
    chooseUnits: () =>
      gotoRoute('GENERAL_FILTER', {
        parents: kinds,
        multiSelect: Object.fromEntries(kinds.map(kind => [kind, true])),
        selectedData: selection,
        onFilter: setSelection,
      }),
    async chooseDays() {
      const chosen = await choosePeriod({ period, maxDate: getLastDay() });
      if (chosen) setPeriod(chosen);
    },
  };
}
