import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/helpClock';
import { writeDate } from '@/services/dates';
import { askIfSure, askWhether } from '@/services/notices/ask';
import type { ClockEvent } from './useHelpClock';

const questions = {
  checkin: {
    label: Common.clock_in,
    tick: Messages.checkin_for_day,
    untick: Messages.uncheckin_this_employee,
  },
  checkout: {
    label: Common.clock_out,
    tick: Messages.checkout_for_day,
    untick: Messages.uncheckout_this_employee,
  },
};

/** The present time goes into a shift of a day that is over: right for who has worked all night, and for few others. */
export function askToTick(event: ClockEvent, name: string, working_day?: string) {
  const { formatMessage } = getIntl();
  const { label, tick } = questions[event];
  return askWhether({
    title: formatMessage(Common.announcement),
    content: formatMessage(tick, { name, day: writeDate(working_day) }),
    leftButtonText: formatMessage(label),
    rightButtonText: formatMessage(Common.cancel),
  });
}

/** A recorded time is gone after that, so the question names it. */
export const askToUntick = (event: ClockEvent, name = '', time = '') =>
  askIfSure(getIntl().formatMessage(questions[event].untick, { name, time }).replace('  ', ' '));
