/*
 * Shows a department's open shifts day by day, and asks for them once it is mounted. The shared
 * week keeps the answers by department, so the line itself holds no state: it draws whatever the
 * week has for its id.
 */
import { useEffect, useEffectEvent } from 'react';
import type { Id } from '@/state';
import type { Day } from '@/ui/calendar/period';
import { FailedLoad } from '@/ui/states/FailedLoad';
import type { OpenShift } from '../records';
import { FreeCell } from './FreeCell';
import { OpenShiftCell } from './OpenShiftCell';
import { SheetLine } from './SheetLine';
import type { OpenShiftWeek } from './useOpenShifts';

interface Props {
  readonly department_id: Id;
  readonly days: readonly Day[];
  readonly openShifts: OpenShiftWeek;
  readonly isDraft: (shift: OpenShift) => boolean;
  readonly onCreate?: (day: Day) => void;
  readonly onOpen: (shifts: readonly OpenShift[], day: Day) => void;
}

/** The last line of a department, which loads its open shifts when it comes into view. */
export function OpenShiftLine({ department_id, days, openShifts, isDraft, onCreate, onOpen }: Props) {
  const need = useEffectEvent(() => openShifts.need(department_id));
  // A reload raises the round, which makes the mounted lines ask again; a department already read
  // for that round is skipped inside. The effect event keeps the new function of each render from
  // starting the effect.
  useEffect(() => need(), [department_id, openShifts.round]);
  const week = openShifts.of(department_id);
  if (week === 'failed') return <FailedLoad isRow error={undefined} retry={openShifts.reload} />;
  return (
    <SheetLine
      days={days}
      renderDay={(day, at) => {
        const shifts = week?.[at] ?? [];
        if (shifts.length)
          return (
            <OpenShiftCell
              day={day}
              shifts={shifts}
              isDraft={shifts.some(isDraft)}
              onPress={() => onOpen(shifts, day)}
            />
          );
        // Until the week has been read the day stays blank, so that it doesn't pass for a free
        // one.
        return week && <FreeCell day={day} onPress={onCreate && (() => onCreate(day))} />;
      }}
    />
  );
}
