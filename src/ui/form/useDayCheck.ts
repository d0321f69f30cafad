import { useState } from 'react';
import { Messages } from '@/messages/common';
import { Messages as Dates } from '@/messages/dates';
import { writeDate } from '@/services/dates';
import { askWhether } from '@/services/notices/ask';
import { type Day, getToday } from '../calendar/period';
import { useIntl } from '../intl';

/**
 * For a form about what lies ahead: people may have begun it on this day, and finish it on a later one. Whoever has
 * opened it after that day knows that it has passed. Resolves to whether to `send` it.
 */
export function useDayCheck(send: string) {
  const { formatMessage } = useIntl();
  const [openedOn] = useState(getToday);
  return async (...days: readonly Day[]) => {
    const passed = days.find(day => day >= openedOn && day < getToday());
    if (!passed) return true;
    return askWhether({
      title: formatMessage(Messages.announcement),
      content: formatMessage(Dates.day_has_passed, { day: writeDate(passed) }),
      leftButtonText: send,
      rightButtonText: formatMessage(Messages.cancel),
    });
  };
}
