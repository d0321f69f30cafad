import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useRefresh } from '@/records/refresh';
import { getRequest } from '@/services/rest/restClient';
import type { Id } from '@/state';
import { presentRows } from '@/state/rows';
import type { Day } from '@/ui/calendar/period';
import type { OpenShift } from '../records';
import type { DraftNotes } from './useDrafts';

/** From Monday to Sunday. */
type OpenDays = readonly (readonly OpenShift[])[];

interface Period {
  readonly start_date: Day;
  readonly end_date: Day;
}

const fetchOpenShifts = async (period: Period, department?: string) => {
  const query = { ...period, department_ids: department ? [department] : undefined };
  const options = { quiet: true, areListsIndexed: true };
  const { data = [] } = await getRequest('open-shift/list', query, options);
  return data.map(day => presentRows(day));
};

/**
 * The open shifts of a week, which each department asks for when it comes into view, and again after a change: one
 * shift may be offered to several departments. All of the week are read as well, to know the drafts of departments
 * that nobody has looked at.
 */
export function useOpenShifts(period: Period, { note }: DraftNotes) {
  const { start_date, end_date } = period;
  const [days, setDays] = useState<Readonly<Record<string, OpenDays | 'failed'>>>({});
  const [round, setRound] = useState(0);
  /** For which round each department was read. */
  const rounds = useRef(new Map<string, number>());

  function need(department: string) {
    const isLatest = () => rounds.current.get(department) === round;
    if (isLatest()) return;
    rounds.current.set(department, round);
    void fetchOpenShifts({ start_date, end_date }, department).then(
      loaded => {
        if (!isLatest()) return;
        note(`${start_date} ${department}`, loaded.flat());
        setDays(held => ({ ...held, [department]: loaded }));
      },
      () => isLatest() && setDays(held => ({ ...held, [department]: 'failed' })),
    );
  }
  const needAll = useEffectEvent(() => need(''));
  useEffect(() => needAll(), [round]);
  const reload = () => setRound(last => last + 1);
  useRefresh(reload);

  return { of: (id: Id) => days[id], need: (id: Id) => need(String(id)), round, reload };
}
export type OpenShiftWeek = ReturnType<typeof useOpenShifts>;
