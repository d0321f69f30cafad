import { useState } from 'react';
import { Messages } from '@/messages/shifts';
import { weekAfter, weekOf } from '@/services/dates/weeks';
import { showBriefMessage } from '@/services/notices';
import { getToday } from '@/ui/calendar/period';
import { useIntl } from '@/ui/intl';
import { WeekNavigator } from '../WeekNavigator';
import { WeekTitle } from '../WeekTitle';
import { OpenShiftList } from './OpenShiftList';

/** The open shifts of one week after the other, from this week on. */
export function OpenShiftWeeks() {
  const { formatMessage } = useIntl();
  const [week, setWeek] = useState(() => weekOf(getToday()));
  const { start_date, end_date } = week;

  function move(days: -7 | 7) {
    const wanted = weekAfter(start_date, days);
    if (wanted.end_date >= getToday()) return setWeek(wanted);
    showBriefMessage(formatMessage(Messages.cannot_register_shift_last_week));
  }

  return (
    <>
      <WeekNavigator onMove={move}>
        <WeekTitle week={week} />
      </WeekNavigator>
      <OpenShiftList key={start_date} start_date={start_date} end_date={end_date} />
    </>
  );
}
