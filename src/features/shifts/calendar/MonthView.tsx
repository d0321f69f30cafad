import type { Dayjs } from '@/services/dates/dayjs';
import type { Day } from '@/ui/calendar/period';
import type { usePager } from '@/ui/Pager';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { MonthChooser } from './MonthChooser';
import { MonthPages } from './MonthPages';
import type { Events } from './useEvents';

interface Props {
  readonly load: Events;
  readonly pager: ReturnType<typeof usePager>;
  readonly monthAt: (page: number) => Dayjs;
  readonly isChoosing: boolean;
  readonly current: Day;
  readonly onOpen: (day: Day) => void;
}

export function MonthView({ load, pager, monthAt, isChoosing, current, onOpen }: Props) {
  const hasFailed = load.data === undefined && !load.isLoading;
  return (
    <>
      {isChoosing && (
        <MonthChooser month={monthAt(pager.shown)} onMove={by => pager.goTo(pager.shown + by, false)} />
      )}
      {hasFailed && <FailedLoad isRow error={load.error} retry={load.retry} />}
      <MonthPages
        pager={pager}
        monthAt={monthAt}
        events={load.held}
        isLoading={load.data === undefined}
        current={current}
        onOpen={onOpen}
      />
    </>
  );
}
