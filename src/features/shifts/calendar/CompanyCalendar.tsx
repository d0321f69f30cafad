import { useEffect, useState } from 'react';
import { IconMenuSquare } from '@/icons/schedule';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/companyCalendar';
import { weekOf } from '@/services/dates/weeks';
import type { PropsOf } from '@/services/navigation';
import { type Day, getToday, toDay } from '@/ui/calendar/period';
import { useIntl } from '@/ui/intl';
import { chooseRow } from '@/ui/lists/chooseRow';
import { usePager } from '@/ui/Pager';
import { ListPage } from '@/ui/pages/ListPage';
import { useBackKey } from '@/ui/useBackKey';
import { useDaily } from '@/ui/useToday';
import { CalendarTitle } from './CalendarTitle';
import { DaysView } from './DaysView';
import { MonthView } from './MonthView';
import { monthsAround } from './months';
import { useEvents } from './useEvents';

const modes = ['day', 'week', 'month'] as const;
type Mode = (typeof modes)[number];

const REST_MS = 500;

/** Whoever leafs through the months quickly loads only the one on which they rest. */
function useRested(month: Day) {
  const [rested, setRested] = useState(month);
  useEffect(() => {
    const timer = setTimeout(() => setRested(month), REST_MS);
    return () => clearTimeout(timer);
  }, [month]);
  return rested;
}

/** "YYYY-MM" */
const monthOf = (day: Day) => day.slice(0, 7);

/** One selected day, seen alone, within its week or within its month. */
export default function CompanyCalendar({ componentId }: PropsOf<'TAB_CALENDAR'>) {
  const { formatMessage } = useIntl();
  const [mode, setMode] = useState<Mode>('day');
  /** An object, so that a second tap on the same day leads to it again. */
  const [selected, select] = useDaily(() => ({ key: getToday() }));
  /** In the month: today, until another day was opened there. */
  const [marked, mark] = useDaily(getToday);
  const [showBack, setShowBack] = useState(false);
  const [isChoosing, setChoosing] = useState(false);
  const [{ monthAt, pageOf }] = useState(() => monthsAround(selected.key));
  const pager = usePager(pageOf(selected.key));
  const shownMonth = toDay(monthAt(pager.shown));
  const isOtherMonth = mode === 'month' && monthOf(selected.key) !== monthOf(shownMonth);
  const day = isOtherMonth ? shownMonth : selected.key;

  const rested = useRested(shownMonth);
  const week = weekOf(day);
  const load = useEvents([...new Set((mode === 'month' ? [rested] : week.days).map(monthOf))]);

  function show(wanted: Mode, wantedDay = day) {
    setMode(wanted);
    select({ key: wantedDay });
    setShowBack(false);
    setChoosing(false);
    if (wanted === 'month') pager.setShown(pageOf(wantedDay));
  }
  async function chooseMode() {
    const rows = modes.map(id => ({ id, name: formatMessage(Messages[id]) }));
    const title = formatMessage(Common.type);
    const chosen = await chooseRow(
      { data: rows, title },
      rows.find(({ id }) => id === mode),
    );
    if (chosen) show(chosen.id, chosen.id === 'day' ? getToday() : day);
  }
  function openDay(wanted: Day) {
    mark(wanted);
    show('day', wanted);
    setShowBack(true);
  }
  const leaveDay = () => show('month');
  useBackKey(showBack ? leaveDay : undefined);

  const title = showBack ? (
    <CalendarTitle day={day} press="back" onPress={leaveDay} />
  ) : (
    <CalendarTitle
      day={day}
      press={mode === 'month' ? 'choose' : undefined}
      onPress={mode === 'month' ? () => setChoosing(!isChoosing) : undefined}
    />
  );
  const menu = { label: formatMessage(Common.type), icon: <IconMenuSquare />, onPress: chooseMode };
  return (
    <ListPage componentId={componentId} title={title} buttons={[menu]}>
      {mode === 'month' ? (
        <MonthView
          load={load}
          pager={pager}
          monthAt={monthAt}
          isChoosing={isChoosing}
          current={marked}
          onOpen={openDay}
        />
      ) : (
        <DaysView
          load={load}
          week={week}
          current={selected}
          isWeek={mode === 'week'}
          isAlone={showBack}
          onChoose={key => select({ key })}
        />
      )}
    </ListPage>
  );
}
