import { useEffect, useState } from 'react';
import { useLoad } from '@/records/useLoad';
import type { Organization } from '@/state';
import { fetchWeek } from './fetchWeek';
import { WeekSchedule } from './WeekSchedule';

/** At the first request the service may still be building the calendar. It is loaded again after this. */
const BUILT_MS = 5000;

function useIsBuilt() {
  const [isBuilt, setIsBuilt] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsBuilt(true), BUILT_MS);
    return () => clearTimeout(timer);
  }, []);
  return isBuilt;
}

interface Props {
  readonly organization: Organization;
  readonly today: string;
  readonly reloadCount: number;
}

export function WeekScheduleWidget({ organization, today, reloadCount }: Props) {
  const trigger = [organization.id, today, reloadCount, useIsBuilt()].join(' ');
  const load = useLoad(() => fetchWeek(organization, today), trigger);
  return <WeekSchedule today={today} load={load} />;
}
