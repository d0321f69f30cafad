import { partsOf, trace } from '@/effects/clock/trace';
import { Messages } from '@/messages/clock';
import type { ClockStatus, ShiftChoice } from '@/state';
import type { ClockRequest } from '@/state/clocking';
import { askReason } from '@/ui/questions';
import { chooseShift, wantsPersonalShift } from './questions';

/** The chooser has to be closed before the next dialog opens. */
const LEAVING_MS = 500;

const personalShift: ClockRequest = { clock_type: 'clock_in' };

async function enterPersonalShift() {
  if (!(await wantsPersonalShift())) return;
  if (await chooseShift()) return personalShift;
  trace('personalChooserCancelled');
}

async function enterShift(choice: ShiftChoice): Promise<ClockRequest | undefined> {
  trace('shiftChosen', choice, { shift: JSON.stringify(choice) });
  if (choice.shift.id === 'on_call') return personalShift;
  const clock = { shift: choice, clock_type: 'clock_in' } as const;
  if (!choice.is_reason) return clock;

  await new Promise(resolve => setTimeout(resolve, LEAVING_MS));
  trace('clockInPrompt');
  const isLate = choice.reason_code === 'late_clockin';
  const note = await askReason({
    title: isLate ? Messages.clockin_late_continue_clock_in : Messages.confirm_continue_clock_in,
  });
  trace(note === undefined ? 'clockInPromptCancelled' : 'clockInPromptConfirmed');
  return note === undefined ? undefined : { ...clock, note };
}

/** Prepares a clock-in for the shift that the user selects; undefined if there is nothing to send. */
export async function prepareClockIn(status: ClockStatus, onChooserClosed: () => void) {
  const told = ['clock_setting', 'clock_type', 'current_employee_shift', 'employee_shifts'] as const;
  trace('clockInStart', status, partsOf(status, ...told, 'timekeeper_log'));
  if (status.clock_type !== 'clock_in') return;
  trace('clockIn');
  if (!status.employee_shifts?.length) return enterPersonalShift();

  trace('chooser');
  const answer = await chooseShift(status);
  onChooserClosed();
  if (answer?.choice) return enterShift(answer.choice);
  trace('chooserCancelled');
}
