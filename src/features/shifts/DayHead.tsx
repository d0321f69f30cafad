import type { ReactNode } from 'react';
import { writeDate } from '@/services/dates';
import { nameDay } from '@/subjects/shifts/namedDay';
import type { Day } from '@/ui/calendar/period';
import { GroupHead } from '@/ui/lists/GroupHead';

interface Props {
  readonly day: Day;
  readonly right?: ReactNode;
}

/** Names a day above its rows: "Monday, 28/12/2026" */
export const DayHead = ({ day, right }: Props) => (
  <GroupHead title={nameDay(day)} note={`, ${writeDate(day)}`} right={right} />
);
