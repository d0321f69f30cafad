import { call } from 'typed-redux-saga';
import { tellFailure } from '@/services/notices/failures';
import { notify } from '@/services/reporting/crashReporter';
import { postRequest } from '@/services/rest/restClient';
import { markHarmless } from '@/services/rest/restError';
import type { Taken } from '@/state';
import { behindSpinner } from '../behindSpinner';
import { buildClockRequestForm, CLOCK_MS, type ClockEvent } from './form';
import { deliverAll } from './offlineSync';
import { complete, handleClockRefusal, isRefusal } from './refusal';
import { outdateStatus } from './shownStatus';
import { whileSending } from './underWay';

type Call = 'shift/check-in-shift' | 'shift/check-out-shift';

async function sendNow(path: Call, event: ClockEvent) {
  const form = await buildClockRequestForm(event);
  const { data } = await postRequest(path, form, { timeoutMs: CLOCK_MS });
  return data ?? [];
}

/** What waits on the device comes first, or the service would take this one for another event than it is. */
async function post(path: Call, event: ClockEvent) {
  const { left } = await deliverAll();
  if (left > 0) throw markHarmless(new Error('Network request failed'));
  return whileSending(() => sendNow(path, event)).finally(outdateStatus);
}

/** Returns the completed event if the service has refused this one and the user wants to try again. */
function* send(event: ClockEvent, path: Call) {
  let data: Awaited<ReturnType<typeof post>>;
  try {
    data = yield* behindSpinner(call(post, path, event));
  } catch (error) {
    notify(error);
    tellFailure(error);
    return;
  }
  if (!('length' in data) && isRefusal(data)) return yield* handleClockRefusal(event, data);
}

/** Makes the workflow for clocking in or out of one given shift. */
const check = (path: Call) =>
  function* (request: Taken<'REQUEST_EMPLOYEE_CHECKIN' | 'REQUEST_EMPLOYEE_CHECKOUT'>) {
    yield* complete(request, event => send(event, path));
    request.onEnd?.();
  };

export const employeeCheckInWorker = check('shift/check-in-shift');
export const employeeCheckOutWorker = check('shift/check-out-shift');
