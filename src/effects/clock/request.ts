import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/clock';
import { Messages as Common } from '@/messages/common';
import { play } from '@/platform/device/sound';
import { discardPhoto } from '@/services/device/camera';
import { askWhether } from '@/services/notices/ask';
import { notify } from '@/services/reporting/crashReporter';
import { actions, type ClockType, selectors, type Taken } from '@/state';
import { behindSpinner } from '../behindSpinner';
import { accept } from './accept';
import type { ClockEvent } from './form';
import { doOfflineTimeSheetWorker } from './offlinePrompt';
import { handleClockRefusal, isRefusal } from './refusal';
import { type NoReply, sendClock } from './send';
import { outdateStatus } from './shown';
import { requestStoreReview } from './storeReview';
import { findTap, type Tap } from './tap';
import { partsOf, trace } from './trace';

function promptClockRetry(details: string, isUnknown: boolean, tap: Tap) {
  const { formatMessage } = getIntl();
  const question = {
    title: formatMessage(isUnknown ? Common.announcement : Messages.clock_inout_unsuccess),
    content: formatMessage(isUnknown ? Messages.clock_inout_unknown : Messages.retry_clock_inout),
    note: `${formatMessage(Common.error_info)} ${details}`,
    leftButtonText: formatMessage(Common.retry),
    rightButtonText: formatMessage(Common.close),
  };
  return tap.ask(longestMs => askWhether(question, longestMs));
}

/** Returns whether to try again. In offline mode, offers to store the event on the device instead. */
function* handleFailure(event: ClockEvent, { error, isUnknown }: NoReply) {
  const { tap } = event;
  const details = error instanceof Error ? error.message : String(error);
  notify(error);
  trace('failed', details, { error: details });
  if (!isUnknown) play('failure');
  if (tap.isOver()) {
    void tap.tellOver();
    return false;
  }
  if (yield* select(selectors.getOfflineMode)) {
    yield* doOfflineTimeSheetWorker({ payload: event });
    return false;
  }
  yield* put(actions.changeOfflineMode(true, error));
  return yield* call(promptClockRetry, details, isUnknown, tap);
}

/** Sends the event until the service answers or the user gives up. */
function* send(event: ClockEvent) {
  for (;;) {
    const outcome = yield* behindSpinner(call(sendClock, event));
    if ('reply' in outcome) return outcome.reply;
    outdateStatus();
    if (!(yield* handleFailure(event, outcome))) return;
  }
}

/** What the service refuses, or doesn't answer, may still have changed something: another device was faster. */
const readAgain = (tapped?: ClockType) =>
  put(actions.fetchClockedShiftStatusRequest({ isInitial: true, tapped }));

/** Returns the completed event if the service has refused this one and the user wants to try again. */
function* clock(event: ClockEvent): SagaGenerator<ClockEvent | undefined> {
  const { clock_type: clockType = '', shift } = event;
  trace('request');
  trace('clockType', clockType, { clockType });
  const reply = yield* send(event);
  if (!reply) {
    // An event that was stored on the device instead is sent before the status is read.
    if (!(yield* select(selectors.getOfflineMode))) yield* readAgain();
    return;
  }
  const told = partsOf(reply, 'next_clock_type', 'current_employee_shift', 'timekeeper_log');
  trace('response', reply, { clockType, ...told });
  yield* put(actions.changeOfflineMode(false));
  if (isRefusal(reply)) {
    play('failure');
    outdateStatus();
    yield* readAgain(event.clock_type);
    const repaired = yield* handleClockRefusal(event, reply);
    if (repaired) return repaired;
  } else {
    yield* accept(event, reply);
    if (!reply.next_clock_type || !reply.timekeeper_log) yield* readAgain();
  }
  if (shift && shift.shift.id !== 'on_call') yield* call(requestStoreReview);
}

/** Clocks in or out, as often as the service wants more and gets it. Deletes photos that are no longer needed. */
export function* clockInOut(first: ClockEvent) {
  let event: ClockEvent | undefined = first;
  while (event) {
    const { image }: ClockEvent = event;
    event = yield* clock(event);
    if (image && event?.image !== image) discardPhoto(image);
  }
  void first.tap.end();
}

export const clockInOutShiftWorker = ({ type, payload }: Taken<'CLOCK_SHIFT_REQUEST'>) =>
  clockInOut({ type, ...payload, tap: findTap(payload) });
