import { Messages } from '@/messages/clock';
import { gotoRoute } from '@/services/navigation';
import { askOnScreen, askReason } from '@/services/notices/ask';
import type { ClockStatus, ShiftChoice } from '@/state';
import type { ClockRequest } from '@/state/clocking';
import type { Tap } from './tap';
import { partsOf, trace } from './trace';

/** The chooser has to be closed before the next dialog opens. */
const LEAVING_MS = 500;

export const personalShift: ClockRequest = { clock_type: 'clock_in' };

/** `choice` is missing if there was no shift to select. The whole answer is undefined if the user left. */
export const chooseShift = (
  { employee_shifts: shifts, is_recommended: isRecommended }: ClockStatus,
  tap: Tap,
) =>
  tap.ask(longestMs =>
    askOnScreen<{ readonly choice?: ShiftChoice }>(
      onAnswer =>
        gotoRoute('SHIFT_SELECT_MODAL', {
          shifts,
          isRecommended,
          onPressLeftButton: choice => onAnswer({ choice }),
        }),
      longestMs,
    ),
  );

/** Prepares the clock-in to this shift; undefined if the user doesn't want to give the reason that it needs. */
export async function enterShift(choice: ShiftChoice, tap: Tap): Promise<ClockRequest | undefined> {
  trace('shiftChosen', choice, partsOf({ shift: choice }, 'shift'));
  if (choice.shift.id === 'on_call') return personalShift;
  const clock = { shift: choice, clock_type: 'clock_in' } as const;
  if (!choice.is_reason) return clock;

  await new Promise(resolve => setTimeout(resolve, LEAVING_MS));
  trace('clockInPrompt');
  const isLate = choice.reason_code === 'late_clockin';
  const title = isLate ? Messages.clockin_late_continue_clock_in : Messages.confirm_continue_clock_in;
  const note = await tap.ask(longestMs => askReason({ title }, longestMs));
  trace(note === undefined ? 'clockInPromptCancelled' : 'clockInPromptConfirmed');
  return note === undefined ? undefined : { ...clock, note };
}
