import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/helpClock';
import { askIfSure } from '@/services/notices/ask';
import type { ClockEvent } from './useHelpClock';

const questions = {
  checkin: Messages.uncheckin_this_employee,
  checkout: Messages.uncheckout_this_employee,
};

/** A recorded time is gone after that, so the question names it. */
export const askToUntick = (event: ClockEvent, name = '', time = '') =>
  askIfSure(getIntl().formatMessage(questions[event], { name, time }).replace('  ', ' '));
