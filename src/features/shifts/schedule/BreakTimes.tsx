/*
 * Edits a list of breaks and hands it to `callBack`, without sending anything itself. `breaks`
 * holds what was given or chosen, while `rows` fills its gaps from `newBreak`; the rows are what
 * is shown, checked and handed back. `open` is a position in the list, so adding and removing set
 * it too.
 */
import { useState } from 'react';
import { Messages as Common } from '@/messages/common';
import { Messages as Dates } from '@/messages/dates';
import { Messages } from '@/messages/shiftForm';
import { useRecord } from '@/records/useRecord';
import { back, type PropsOf } from '@/services/navigation';
import { showBriefMessage } from '@/services/notices';
import { AppButton } from '@/ui/buttons/Button';
import { useIntl } from '@/ui/intl';
import { CardPage } from '@/ui/pages/CardPage';
import { useUnsaved } from '@/ui/useUnsaved';
import { lengthOfSpan } from '../definitionHours';
import type { BreakTime } from '../records';
import { BreakCard } from './BreakCard';
import { isComplete } from './shiftValues';

/** With the first item of each list, once that has loaded. */
function useNewBreak(): BreakTime {
  // Until a list has loaded its item is undefined, and rows without a choice of their own have a
  // gap there.
  const [hour] = useRecord('element/list', { type: 'hour_working' }).data ?? [];
  const [minute] = useRecord('element/list', { type: 'minute_working' }).data ?? [];
  return {
    type: 'rest',
    start_hour_obj: hour,
    start_minute_obj: minute,
    end_hour_obj: hour,
    end_minute_obj: minute,
  };
}

/** The breaks of a shift, of which one at a time is open. They are saved with the shift. */
export default function BreakTimes({ componentId, data, callBack }: PropsOf<'ADD_BREAK_TIME'>) {
  const { formatMessage } = useIntl();
  const newBreak = useNewBreak();
  // Null and an empty list both start as one blank row. State keeps this array the same between
  // renders; a fresh `[{}]` each time would count as an unsaved change.
  const [start] = useState<readonly Partial<BreakTime>[]>(() => (data?.length ? data : [{}]));
  const [breaks, setBreaks] = useState(start);
  useUnsaved(breaks !== start);
  const [open, setOpen] = useState<number | undefined>(0);
  // The row's own fields come last and win. Defaults are not copied into `breaks`, so items that
  // load late still fill a blank row.
  const rows = breaks.map(row => ({ ...newBreak, ...row }));

  function save() {
    if (!rows.every(isComplete)) return showBriefMessage(formatMessage(Common.please_fill_all_fields_up));
    // A length of 0 passes. The first break that ends too early is opened, so that its error can
    // be seen.
    const wrong = rows.findIndex(row => lengthOfSpan(row) < 0);
    if (wrong >= 0) {
      setOpen(wrong);
      return showBriefMessage(formatMessage(Dates.end_time_must_later));
    }
    callBack(rows);
    back(componentId);
  }
  function add() {
    setBreaks([...breaks, {}]);
    // The old length is the new row's position: after two breaks, at 0 and 1, it is 2.
    setOpen(breaks.length);
  }
  function remove(at: number) {
    setBreaks(breaks.toSpliced(at, 1));
    // Later rows move up by one, so a kept position could open a different break.
    setOpen(undefined);
  }

  return (
    <CardPage
      componentId={componentId}
      title={formatMessage(Messages.add_break_time)}
      buttons={[{ label: formatMessage(Common.save), onPress: save }]}
    >
      {rows.map((row, at) => (
        <BreakCard
          key={at}
          row={row}
          isOpen={at === open}
          onToggle={() => setOpen(at === open ? undefined : at)}
          onChange={part => setBreaks(breaks.with(at, { ...breaks[at], ...part }))}
          onRemove={() => remove(at)}
        />
      ))}
      <AppButton bordered label={formatMessage(Messages.add_new)} onPress={add} />
    </CardPage>
  );
}
