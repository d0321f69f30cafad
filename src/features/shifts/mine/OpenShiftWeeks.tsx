import { weekOf } from '@/services/dates/weeks';
import { getToday } from '@/ui/calendar/period';
import { WeekNavigator } from '../WeekNavigator';
import { WeekTitle } from '../WeekTitle';
import { OpenShiftList } from './OpenShiftList';
import { useWeeksFrom } from './useWeeksFrom';

/** The open shifts of one week after the other, from this week on. */
export function OpenShiftWeeks() {
  const { week, move } = useWeeksFrom(() => weekOf(getToday()));
  const { start_date, end_date } = week;
  return (
    <>
      <WeekNavigator onMove={move}>
        <WeekTitle week={week} />
      </WeekNavigator>
      <OpenShiftList key={start_date} start_date={start_date} end_date={end_date} />
    </>
  );
}
