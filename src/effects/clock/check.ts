import { call } from 'typed-redux-saga';
import { getIntl } from '@/messages/catalogue';
import { Messages } from '@/messages/clock';
import { showBriefMessage } from '@/services/notices';
import type { ClockType, Taken } from '@/state';
import { behindSpinner } from '../behindSpinner';
import { clockInOut } from './request';
import { deliverAll } from './sync';
import { Tap } from './tap';
import { isClocking, startClocking } from './underWay';

/** Makes the workflow for clocking in or out of one given shift. */
const check = (clock_type: ClockType) =>
  function* ({ type, shift, onEnd }: Taken<'REQUEST_EMPLOYEE_CHECKIN' | 'REQUEST_EMPLOYEE_CHECKOUT'>) {
    // Who has agreed takes it for done, while home's question is still open below.
    if (isClocking()) return showBriefMessage(getIntl().formatMessage(Messages.clock_begun_already));
    const tap = new Tap(clock_type);
    const end = startClocking();
    // Home does the same before it asks for the shift.
    yield* behindSpinner(call(() => deliverAll().finally(end)));
    const scheduled = shift.id === 'on_call' ? undefined : { shift };
    yield* clockInOut({ type, listed: shift, clock_type, shift: scheduled, tap });
    onEnd?.();
  };

export const employeeCheckInWorker = check('clock_in');
export const employeeCheckOutWorker = check('clock_out');
