import { useState } from 'react';
import { Messages } from '@/messages/shifts';
import { weekAfter, weekOf } from '@/services/dates/weeks';
import { showBriefMessage } from '@/services/notices';
import { useIntl } from '@/ui/intl';
import { useToday } from '@/ui/useToday';
import { WeekNavigator } from '../WeekNavigator';
import { WeekTitle } from '../WeekTitle';
import { OpenShiftList } from './OpenShiftList';

/** The open shifts of one week after the other, from this week on. */
export function OpenShiftWeeks() {
  const { formatMessage } = useIntl();
  const thisWeek = weekOf(useToday());
  const [chosen, setWeek] = useState(thisWeek);
  const week = chosen.start_date < thisWeek.start_date ? thisWeek : chosen;
  const { start_date, end_date } = week;

  function move(days: number) {
    const wanted = weekAfter(start_date, days);
    if (wanted.start_date >= thisWeek.start_date) return setWeek(wanted);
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
