/*
 * Loads the shifts that the signed-in user can register for in a week, and registers or withdraws
 * an employee. The offer is cut down to the days of the week that starts on `first_day`. Both
 * changes call the caller's `success` before their own action is returned for the store.
 */
import { getRequest, postRequest } from '@/services/rest/restClient';
import { actions, type Id, type ShiftWeek, selectors, type Taken } from '@/state';
import { answer, told } from '../answer';
import { offerOfWeek } from './shiftWeek';

type Registration = Taken<'REGISTER_SHIFT_REQUEST'>['payload'];

/**
 * An empty branch is passed as undefined. `first_day` isn't sent: it only serves to pick the days
 * from the reply.
 */
export const loadOffer = answer(
  (payload: Taken<'FETCH_DATA_SHIFT_REGISTER_REQUEST'>['payload'], state) =>
    getRequest<ShiftWeek | undefined>('shifts/for-register', {
      region_id: payload.region_id,
      group_by: 'working_day',
      user_id: selectors.getUser(state)?._id,
      branch_id: payload.branch_id || undefined,
      week_of_year: payload.week_of_year,
      year: payload.year,
    }),
  (offer, { first_day }) => actions.fetchDataShiftRegisterSuccess(offerOfWeek(offer, first_day)),
  actions.fetchDataShiftRegisterFailed,
);

/**
 * The slot's id is taken from the request, not from the reply, which has an `id` of its own.
 */
export const register = answer(
  ({ data }: Registration) => postRequest<{ readonly id: Id }>('shift/register-shift', data),
  (data, { date, id, success }) => {
    success?.();
    return actions.registerShiftSuccess({ data, shift_week_id: id, date });
  },
  told(actions.registerShiftFailed),
);

export const withdraw = answer(
  ({ data }: Registration) => postRequest('shift/reject-shift', data),
  (data, { date, id, success }) => {
    success?.();
    return actions.rejectShiftSuccess({ data, date, id });
  },
  told(actions.rejectShiftFailed, true),
);
