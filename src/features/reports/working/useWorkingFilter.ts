import { useState } from 'react';
import { chosenOf, type FilterSelection } from '@/subjects/filters/kinds';
import { chooseMonth, chooseYear } from '@/ui/calendar/chooseMonth';
import { chooseScope } from '../scope';
import { getThisMonth, type ReportPeriod } from './period';

const kinds = ['department', 'branch', 'employee'];

/** Of when and about whom a report is. Each of its pages has a filter of its own. */
export function useWorkingFilter() {
  const [period, setPeriod] = useState<ReportPeriod>(getThisMonth);
  const [scope, setScope] = useState<FilterSelection>({});
  const { year, month } = period;
  return {
    period,
    scope,
    isNarrowed: kinds.some(kind => chosenOf(scope, kind).length > 0),
    /** From months to years and back, always to the current one. */
    switchUnit: () => setPeriod(month ? { year: getThisMonth().year } : getThisMonth()),
    async choosePeriod() {
      const chosen = month ? await chooseMonth({ year, month }) : await chooseYear(year);
      if (chosen) setPeriod(typeof chosen === 'number' ? { year: chosen } : chosen);
    },
    chooseScope: () => chooseScope(kinds, scope, setScope),
  };
}

export type WorkingFilter = ReturnType<typeof useWorkingFilter>;
