import { call } from 'typed-redux-saga';
import { tellFailure } from '@/services/notices/failures';
import { notify } from '@/services/reporting/crashReporter';
import { postRequest } from '@/services/rest/restClient';
import { markHarmless } from '@/services/rest/restError';
import type { ClockType, Taken } from '@/state';
import { behindSpinner } from '../behindSpinner';
import { buildClockRequestForm, CLOCK_MS, type ClockEvent } from './form';
import { complete, handleClockRefusal, isRefusal } from './refusal';
import { outdateStatus } from './shown';
import { deliverAll } from './sync';
import { startTap, type Tap, TooLate } from './tap';
import { whileSending } from './underWay';

type Call = 'shift/check-in-shift' | 'shift/check-out-shift';

async function sendNow(path: Call, event: ClockEvent, tap: Tap) {
  const form = await buildClockRequestForm(event);
  if (tap.isOver()) throw new TooLate('The tap was too long ago');
  const { data } = await postRequest(path, form, { timeoutMs: CLOCK_MS });
  return data ?? [];
}

/** What waits on the device comes first, or the service would take this one for another event than it is. */
async function post(path: Call, event: ClockEvent, tap: Tap) {
  const { isDone } = await deliverAll();
  if (!isDone) throw markHarmless(new Error('Network request failed'));
  return whileSending(() => sendNow(path, event, tap)).finally(outdateStatus);
}

/** Returns the completed event if the service has refused this one and the user wants to try again. */
function* send(event: ClockEvent, path: Call, tap: Tap) {
  let data: Awaited<ReturnType<typeof post>>;
  try {
    data = yield* behindSpinner(call(post, path, event, tap));
  } catch (error) {
    notify(error);
    if (error instanceof TooLate) tap.tellOver();
    else tellFailure(error);
    return;
  }
  if (!('length' in data) && isRefusal(data)) return yield* handleClockRefusal(event, data, tap);
}

/** Makes the workflow for clocking in or out of one given shift. */
const check = (path: Call, clock_type: ClockType) =>
  function* (request: Taken<'REQUEST_EMPLOYEE_CHECKIN' | 'REQUEST_EMPLOYEE_CHECKOUT'>) {
    yield* complete(request, startTap(clock_type), (event, tap) => send(event, path, tap));
    request.onEnd?.();
  };

export const employeeCheckInWorker = check('shift/check-in-shift', 'clock_in');
export const employeeCheckOutWorker = check('shift/check-out-shift', 'clock_out');
