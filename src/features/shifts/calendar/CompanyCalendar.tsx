import type { PropsOf } from '@/services/navigation';
import { useToday } from '@/ui/useToday';
import { CalendarViews } from './CalendarViews';

/** Begins anew on each day, with today and with what has changed since. */
export default function CompanyCalendar({ componentId }: PropsOf<'TAB_CALENDAR'>) {
  const today = useToday();
  return <CalendarViews key={today} componentId={componentId} today={today} />;
}
