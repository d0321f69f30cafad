/*
 * Changes a setting while the service refuses, loses its reply or answers late, and checks that
 * the store ends up with what the service has stored.
 */
import { waitFor } from '@testing-library/react-native';
import { getShown } from '@/platform/navigation';
import { actions, selectors } from '@/state';
import { useStandIn } from '../../tests/standIn';
import { startSignedIn } from '../../tests/startSignedIn';

const service = useStandIn();

test('a setting that the service refuses stays as it was, and the user is told why', async () => {
  const store = await startSignedIn('employee');
  const before = selectors.getUserOrganization(store.getState());
  const refusal = { error_code: 5, message: 'Công ty đã tắt chia sẻ vị trí' };
  await service.next('POST employee/update-setting', { body: refusal });
  const cb = jest.fn();
  store.dispatch(actions.updateUserSettings({ share_location: true, cb }));
  await waitFor(() => expect(cb).toHaveBeenCalledWith({}, true));
  expect(getShown().overlays).toMatchObject([{ props: { content: refusal.message } }]);
  // Checks for the same object, not just equal content: a refused change returns before anything
  // is put into the store.
  expect(selectors.getUserOrganization(store.getState())).toBe(before);
});

test('a setting whose answer is lost shows as it is stored', async () => {
  const store = await startSignedIn('employee');
  // The change is made but its reply is lost, so the result has to come from reading the
  // organization again.
  await service.next('POST employee/update-setting', { lose: 'reply' });
  const cb = jest.fn();
  store.dispatch(actions.updateUserSettings({ share_location: true, cb }));
  await waitFor(() => expect(cb).toHaveBeenCalled());
  expect(selectors.getUserOrganization(store.getState())?.setting).toMatchObject({ share_location: true });
});

test('a setting that changes while the workplace is being read stays as it was stored', async () => {
  const store = await startSignedIn('employee');
  const before = selectors.getUserOrganization(store.getState());
  // Answers late with the organization as it was before the change, which must not overwrite the
  // newer setting.
  await service.next('GET auth/organization', { delay: 500, body: { error_code: 0, data: before } });
  store.dispatch(actions.fetchUserOrganization());
  // The sign-in made the first of these calls; the second is the delayed one, now on its way.
  await waitFor(async () => expect(await service.calls('GET auth/organization')).toHaveLength(2));
  store.dispatch(actions.updateUserSettings({ share_location: true }));
  // 700 ms outlast the delay of 500, so the outdated answer has arrived.
  await new Promise(resolve => setTimeout(resolve, 700));
  expect(selectors.getUserOrganization(store.getState())?.setting).toMatchObject({ share_location: true });
});
