import { useState } from 'react';
import { Messages } from '@/messages/shifts';
import { type Week, weekAfter } from '@/services/dates/weeks';
import { showBriefMessage } from '@/services/notices';
import { useIntl } from '@/ui/intl';
import { useDaily } from '@/ui/useToday';

/** The week that people look at, from the first one on for which they can register. */
export function useWeeksFrom(getFirst: () => Week) {
  const { formatMessage } = useIntl();
  const [first] = useDaily(getFirst);
  const [chosen, choose] = useState(first);
  // What was ahead when they chose it may be over.
  const week = chosen.start_date < first.start_date ? first : chosen;
  function move(days: number) {
    const wanted = weekAfter(week.start_date, days);
    if (wanted.start_date >= first.start_date) return choose(wanted);
    showBriefMessage(formatMessage(Messages.cannot_register_shift_last_week));
  }
  return { week, move };
}
