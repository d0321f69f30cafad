import { useEffect, useState } from 'react';
import type { Organization } from '@/state';
import { useLoad } from '@/ui/useLoad';
import { fetchWeek } from './fetchWeek';
import { WeekStrip } from './WeekStrip';

/** The service may still have been building the calendar when it was first asked. */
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
  readonly visit: number;
}

export function WeekScheduleWidget({ organization, today, visit }: Props) {
  const occasion = [organization.id, today, visit, useIsBuilt()].join(' ');
  const load = useLoad(() => fetchWeek(organization, today), occasion);
  return <WeekStrip today={today} load={load} />;
}
