import type { Day } from '@/ui/calendar/period';
import type { usePager } from '@/ui/Pager';
import { FailedLoad } from '@/ui/states/FailedLoad';
import { MonthChooser } from './MonthChooser';
import { MonthPages } from './MonthPages';
import type { Events } from './useEvents';

interface Props {
  readonly load: Events;
  readonly pager: ReturnType<typeof usePager>;
  readonly year: number;
  readonly isChoosing: boolean;
  readonly current: Day;
  readonly onOpen: (day: Day) => void;
}

export function MonthView({ load, pager, year, isChoosing, current, onOpen }: Props) {
  const hasFailed = load.data === undefined && !load.isLoading;
  return (
    <>
      {isChoosing && <MonthChooser selected={pager.shown} onSelect={to => pager.goTo(to, false)} />}
      {hasFailed && <FailedLoad isRow error={load.error} retry={load.retry} />}
      <MonthPages
        pager={pager}
        year={year}
        events={load.held}
        isLoading={load.data === undefined}
        current={current}
        onOpen={onOpen}
      />
    </>
  );
}
