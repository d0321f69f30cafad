import { use, useEffect, useState } from 'react';
import { Messages } from '@/messages/dates';
import { writeDate } from '@/services/dates';
import { askIfMeant } from '@/services/notices/ask';
import { ComponentId } from '../ComponentId';
import { type Day, getToday } from '../calendar/period';
import { useIntl } from '../intl';

/** The days that stand in the date rows of open screens. */
const rows = new Set<{ readonly screen: string; readonly day: Day }>();

export function useDayRow(day?: Day) {
  const screen = use(ComponentId);
  useEffect(() => {
    if (!day) return;
    const row = { screen, day };
    rows.add(row);
    return () => void rows.delete(row);
  }, [screen, day]);
}

/**
 * For what is sent for a day: people may have begun it on that day, and finish it on a later one. Whoever has opened the
 * screen after that day knows that it has passed. Asks about the days in its rows and about `others`, and resolves to
 * whether to `send` it.
 */
export function useDayCheck(send: string) {
  const { formatMessage } = useIntl();
  const screen = use(ComponentId);
  const [openedOn] = useState(getToday);
  return async (...others: readonly Day[]) => {
    const shown = [...rows].flatMap(row => (row.screen === screen ? row.day : []));
    const passed = [...shown, ...others].sort().find(day => day >= openedOn && day < getToday());
    if (!passed) return true;
    return askIfMeant(formatMessage(Messages.day_has_passed, { day: writeDate(passed) }), send);
  };
}
