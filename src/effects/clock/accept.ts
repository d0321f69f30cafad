import { call } from 'typed-redux-saga';
import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/clock';
import { play } from '@/platform/device/sound';
import { announce } from '@/services/notices/announce';
import { attempt } from '../attempt';
import type { ClockEvent } from './form';
import { endOffer } from './offeredShifts';
import { renewReminders } from './reminders';
import type { ClockReply } from './send';
import { showStatus, takePlace } from './shown';
import { trace } from './trace';

/** Runs once the service has recorded the event. An error from here on must not report it as failed. */
export function* accept({ clock_type, shift, successCallback }: ClockEvent, reply: ClockReply) {
  trace('statusStored');
  if (reply.is_auto_clock_out) announce(getIntl().formatMessage(Messages.noti_auto_clock_out));
  showStatus(takePlace(), { data: { ...reply, clock_type: reply.next_clock_type } });
  if (shift && clock_type === 'clock_in') endOffer(shift.shift);
  trace('success', '', { clockType: clock_type ?? '' });
  play('success');
  void attempt(() => successCallback?.());
  if (shift && clock_type) yield* call(renewReminders, shift.shift, clock_type, reply.current_employee_shift);
}
