/*
 * Posts a point and passes the reply on with the employee_shift_id of the request; a failed post
 * throws before the success action is put.
 */
import { call, put } from 'typed-redux-saga';
import { postRequest } from '@/services/rest/restClient';
import { actions, type Taken } from '@/state';

const postPoint = (point: Taken<'PIN_USER_LOCATION'>['payload']) =>
  postRequest<object>('employee/employee-tracker', point);

export function* pinUserLocation({ payload }: Taken<'PIN_USER_LOCATION'>) {
  const { data } = yield* call(postPoint, payload);
  const { employee_shift_id } = payload;
  yield* put(actions.pinUserLocationSuccessed({ location: data, employee_shift_id }));
}
