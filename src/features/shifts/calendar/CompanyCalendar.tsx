import { useState } from 'react';
import type { PropsOf } from '@/services/navigation';
import { getToday } from '@/ui/calendar/period';
import { useForeground } from '@/ui/useForeground';
import { CalendarViews } from './CalendarViews';

/** Begins anew on each day, with today and with what has changed since. */
export default function CompanyCalendar({ componentId }: PropsOf<'TAB_CALENDAR'>) {
  const [today, setToday] = useState(getToday);
  useForeground(() => setToday(getToday()));
  return <CalendarViews key={today} componentId={componentId} today={today} />;
}
