/*
 * Loads the shifts and the staff of a week, and confirms, places or removes that staff. Both loads
 * build their query with `whichWeek` and drop the days outside the week that was asked for. The
 * three changes go through `change`, which turns an unconfirmed reply into an error, so the store
 * only follows what the service has confirmed.
 */
import { put, select } from 'typed-redux-saga';
import { getRequest, postRequest } from '@/services/rest/restClient';
import {
  actions,
  type RootState,
  type ShiftWeek,
  type StaffedShiftDay,
  selectors,
  type Taken,
} from '@/state';
import type { Placed, WeekQuery } from '@/state/shiftManagement';
import { answer, behindSpinner, callService, told } from '../answer';
import { offerOfWeek, ofWeek } from './shiftWeek';

/**
 * Splits a week such as '7-2024' into the strings '7' and '2024'. The branch asked for comes
 * before that of the user's organization, and an empty string is sent if there is neither.
 */
function whichWeek({ week, branch }: WeekQuery, state: RootState) {
  const [week_of_year, year] = week.split('-');
  const branch_id = branch?.id || selectors.getUserOrganization(state)?.branch_id || '';
  return { branch_id, week_of_year, year };
}

export const loadShiftList = answer(
  (payload: Taken<'FETCH_SHIFT_LIST_REQUEST'>['payload'], state) =>
    getRequest<ShiftWeek | undefined>('shifts/for-register', {
      ...whichWeek(payload, state),
      type: payload.type,
    }),
  (offer, { first_day }) => actions.fetchShiftListSuccess({ shiftList: offerOfWeek(offer, first_day) }),
  actions.fetchShiftListFailed,
);

export const loadStaff = answer(
  (payload: Taken<'FETCH_WEEKLY_SHIFT_LIST_REQUEST'>['payload'], state) =>
    getRequest<readonly Omit<StaffedShiftDay, 'data'>[] | undefined>('shift/history-employee-shift', {
      ...whichWeek(payload, state),
      shift_key: payload.shift,
    }),
  (days, { week, shift, first_day }) => {
    // Anything but a list is stored as null, which differs from a week without staff. The service
    // doesn't send `data`, so each day gets it from its employees.
    const data = Array.isArray(days)
      ? ofWeek(days, first_day).map(day => ({ ...day, data: day.employees }))
      : null;
    return actions.fetchWeeklyShiftListSuccess({ week, shift, data });
  },
  actions.fetchWeeklyShiftListFailed,
);

/**
 * For changes to a shift's staff, the service confirms with an `error_code` of 0. Unlike elsewhere, a reply
 * without one is a failure.
 */
async function change<D>(path: string, body: object) {
  const reply = await postRequest<D>(`shift/${path}`, body);
  if (reply.error_code === 0) return reply;
  // A plain error has no words of the service to show. The user is told that the outcome isn't
  // known, as after a lost reply.
  throw new Error('The change of a shift was not confirmed');
}

export function* confirmShift({ payload }: Taken<'SHIFT_LIST_CONFIRM_REQUEST'>) {
  // `week` and `showToast` are for the app alone. Everything else in the payload is sent as the
  // body.
  const { week, showToast, ...body } = payload;
  const { shift_key: shift, is_confirm } = body;
  const reply = yield* callService(
    () => change('confirm-shift', body),
    told(actions.shiftListConfirmFailed, true),
  );
  if (!reply) return;
  yield* put(actions.shiftListConfirmSuccess({ week, shift, is_confirm }));
  // The toast gets true after a withdrawal (0) and false after a confirmation (1).
  showToast?.(is_confirm === 0);
}

export function* placeEmployees({ payload }: Taken<'CREATE_SHIFT_FOR_EMPLOYEE_REQUEST'>) {
  const { shift_week_id, branch_id, shift, week, successCalback } = payload;
  // Several employees are sent as a list, a single one by itself: users 5003 and 5006 become
  // `user_ids: [5003, 5006]`.
  const whom =
    'users' in payload ? { user_ids: payload.users.map(({ id }) => id) } : { user_id: payload.user.id };
  const body = { shift_week_id, branch_id, shift, week, ...whom };
  const reply = yield* behindSpinner(
    callService(() => change<Placed>('register-shift', body), told(actions.createShiftForEmployeeFailed)),
  );
  if (!reply) return;
  yield* put(actions.createShiftForEmployeeSuccess({ ...payload, data: reply.data }));
  yield* reloadMonth();
  successCalback?.();
}

/**
 * Requests the current month by the device's clock, whichever week was changed. The month counts
 * from 0, as in `Date`: in February 2024 the action carries month 1 and year 2024. The worker
 * doesn't wait for the reply, and without an organization nothing is requested.
 */
function* reloadMonth() {
  const organization = yield* select(selectors.getUserOrganization);
  if (!organization) return;
  const now = new Date();
  const month = { month: now.getMonth(), year: now.getFullYear() };
  yield* put(actions.fetchDataWorkDaysRequest({ ...month, is_shift: 1, shop_id: organization.shop_id }));
}

/**
 * The `shift_id` of the action is sent as `id`. The store gets the whole payload, because the
 * reply isn't used.
 */
export const removeEmployee = answer(
  ({ shift_id: id, branch_id, user_id }: Taken<'REJECT_SHIFT_IN_WORKING_DAY_REQUEST'>['payload']) =>
    change('reject-shift', { id, branch_id, user_id }),
  (_, payload) => actions.rejectShiftInWorkingDaySuccess(payload),
  told(actions.rejectShiftInWorkingDayFailed, true),
);
