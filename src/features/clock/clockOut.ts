import { attempt } from '@/effects/attempt';
import { findClockIn, writeTime } from '@/effects/clock/clockTimes';
import { getOpenShift } from '@/effects/clock/openShift';
import { findForgotten } from '@/effects/clock/rules';
import type { Tap } from '@/effects/clock/tap';
import { partsOf, trace } from '@/effects/clock/trace';
import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/clock';
import { Messages as Common } from '@/messages/common';
import { requestLocationPermissionWithCheck } from '@/services/device/position';
import { askReason, askWhich } from '@/services/notices/ask';
import type { ClockStatus } from '@/state';
import type { ClockRequest } from '@/state/clocking';

/** For a shift that should have ended long ago: home may have offered that since the evening. */
function askIfLeaving(status: ClockStatus, longestMs: number) {
  const { formatMessage } = getIntl();
  const since = findClockIn(status);
  const question = {
    title: formatMessage(Common.announcement),
    content: formatMessage(Messages.clock_out_late),
    note: since && formatMessage(Common.clocked_in_at, { time: writeTime(since, status) }),
    leftButtonText: formatMessage(Messages.clock_out_now),
    rightButtonText: formatMessage(Messages.clock_out_forgotten),
    // Neither answer is the usual one.
    bordered: true,
  };
  return askWhich(question, longestMs);
}

/** Prepares the clock-out of the open shift; undefined if there is nothing to send. */
export async function prepareClockOut(
  status: ClockStatus,
  tap: Tap,
): Promise<ClockRequest | 'forgotten' | undefined> {
  if (findForgotten(status)) {
    const isLeaving = await tap.ask(longestMs => askIfLeaving(status, longestMs));
    if (!isLeaving) return isLeaving === false ? 'forgotten' : undefined;
  }
  const needs = status.clock_setting?.clock_in_out_requirements ?? [];
  // Optional, because the service decides whether to accept a clock-out without a position. Browsers may
  // never settle the question.
  if (needs.includes('gps') || needs.includes('wifi')) await attempt(requestLocationPermissionWithCheck);
  const shift = getOpenShift(status);
  if (!shift) return { clock_type: 'clock_out' };

  trace('currentShift', shift, partsOf({ shift }, 'shift'));
  const clock = { shift: { shift }, clock_type: 'clock_out' } as const;
  if (!shift.is_reason) {
    trace('clockOutWithoutPrompt');
    return clock;
  }
  trace('clockOutPrompt');
  const isEarly = shift.reason_code === 'soon_clockout';
  const question = {
    title: Common.announcement,
    content: isEarly ? Messages.clockout_soon_continue_clock_out : Messages.confirm_continue_clock_out,
  };
  const note = await tap.ask(longestMs => askReason(question, longestMs));
  trace(note === undefined ? 'clockOutPromptCancelled' : 'clockOutPromptConfirmed');
  return note === undefined ? undefined : { ...clock, note };
}
