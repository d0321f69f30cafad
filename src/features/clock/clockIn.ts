import { chooseShift, enterShift, personalShift } from '@/effects/clock/enterShift';
import type { Tap } from '@/effects/clock/tap';
import { partsOf, trace } from '@/effects/clock/trace';
import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/clock';
import { Messages as Common } from '@/messages/common';
import { askWhether } from '@/services/notices/ask';
import type { ClockStatus } from '@/state';

function wantsPersonalShift(longestMs: number) {
  const { formatMessage } = getIntl();
  const question = {
    title: formatMessage(Common.announcement),
    content: formatMessage(Messages.personal_shift),
    leftButtonText: formatMessage(Common.agree),
    rightButtonText: formatMessage(Common.cancel),
    cancelable: false,
  };
  return askWhether(question, longestMs);
}

async function enterPersonalShift(tap: Tap) {
  if (!(await tap.ask(wantsPersonalShift))) return;
  if (await chooseShift({}, tap)) return personalShift;
  trace('personalChooserCancelled');
}

/** Prepares a clock-in for the shift that the user selects; undefined if there is nothing to send. */
export async function prepareClockIn(status: ClockStatus, tap: Tap, onChooserClosed: () => void) {
  const told = ['clock_setting', 'clock_type', 'current_employee_shift', 'employee_shifts'] as const;
  trace('clockInStart', status, partsOf(status, ...told, 'timekeeper_log'));
  trace('clockIn');
  if (!status.employee_shifts?.length) return enterPersonalShift(tap);

  trace('chooser');
  const answer = await chooseShift(status, tap);
  onChooserClosed();
  if (answer?.choice) return enterShift(answer.choice, tap);
  trace('chooserCancelled');
}
