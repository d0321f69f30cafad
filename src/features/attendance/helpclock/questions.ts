import { HOUR, isWithin } from '@/effects/clock/rules';
import { getIntl } from '@/messages/catalogue';
import { Messages as Common } from '@/messages/common';
import { Messages } from '@/messages/helpClock';
import { lastDayOfRecords, readServerTime, writeDate } from '@/services/dates';
import { askIfMeant, askIfSure } from '@/services/notices/ask';
import type { EmployeeShift } from '@/state';
import type { ClockEvent } from './useHelpClock';

export const questions = {
  checkin: {
    planned: 'start_time',
    label: Common.clock_in,
    tick: Messages.checkin_this_employee,
    tickLate: Messages.checkin_for_day,
    untick: Messages.uncheckin_this_employee,
  },
  checkout: {
    planned: 'end_time',
    label: Common.clock_out,
    tick: Messages.checkout_this_employee,
    tickLate: Messages.checkout_for_day,
    untick: Messages.uncheckout_this_employee,
  },
} as const;

/**
 * The present time goes into a shift of a day that is over. That is right for who was to come or go about now, after
 * midnight, and for few others.
 */
export async function askToTick(event: ClockEvent, name: string, { working_day, ...shift }: EmployeeShift) {
  const { formatMessage } = getIntl();
  const { label, tickLate, planned } = questions[event];
  if (isWithin(2 * HOUR, Date.now(), readServerTime(shift[planned] ?? '').valueOf())) return true;
  return askIfMeant(formatMessage(tickLate, { name, day: writeDate(working_day) }), formatMessage(label));
}

/** The planned time goes into a shift of any day. One that is still to come may be ticked for another. */
export function writeTick(event: ClockEvent, { working_day = '' }: EmployeeShift) {
  const { formatMessage } = getIntl();
  const question = formatMessage(questions[event].tick);
  if (working_day <= lastDayOfRecords()) return question;
  return `${formatMessage(Messages.day_ahead, { day: writeDate(working_day) })} ${question}`;
}

/** A recorded time is gone after that, so the question names it. */
export const askToUntick = (event: ClockEvent, name = '', time = '') =>
  askIfSure(getIntl().formatMessage(questions[event].untick, { name, time }).replace('  ', ' '));
