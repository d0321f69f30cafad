/*
 * Keeps the chosen units and period of a report and derives the query and the label from them on
 * each render. The two actions open the choosers and write back into that state.
 */
import { useState } from 'react';
import { chosenIds, type FilterSelection, namesOf } from '@/subjects/filters/kinds';
import { choosePeriod } from '@/ui/calendar/choosePeriod';
import { getLastPlannedDay, type Period } from '@/ui/calendar/period';
import { chooseScope } from '../scope';

const kinds = ['department', 'branch', 'position'];

/** Whom a report is about, and when. Either stays when the other changes. */
export function useReportFilter() {
  const [selection, setSelection] = useState<FilterSelection>({});
  const [period, setPeriod] = useState<Period>();
  return {
    period,
    query: {
      branch_ids: chosenIds(selection, 'branch'),
      department_ids: chosenIds(selection, 'department'),
      position_ids: chosenIds(selection, 'position'),
      first_day: period?.[0],
      last_day: period?.[1],
    },
    units: namesOf(selection),
    chooseUnits: () => chooseScope(kinds, selection, setSelection),
    async chooseDays() {
      // Without an answer the former period stays. Until one is chosen, `first_day` and `last_day`
      // are undefined.
      const chosen = await choosePeriod({ period, maxDate: getLastPlannedDay() });
      if (chosen) setPeriod(chosen);
    },
  };
}
