/*
 * Checks that opening a push message marks it as read, and that the count in the store and the
 * badge of the tab follow. The setup signs an employee in, shows the tab and waits for the first
 * count.
 */
import { waitFor } from '@testing-library/react-native';
import { getShown, navigation } from '@/platform/navigation';
import type { AppStore } from '@/services/store';
import { actions, selectors } from '@/state';
import { useStandIn } from '../../../tests/standIn';
import { registerBlank } from '../../../tests/startApp';
import { startSignedIn } from '../../../tests/startSignedIn';

const service = useStandIn();
const PATH = '/notification/api/v1/notifications';
const UNREAD = 3;

let store: AppStore;
beforeAll(() => registerBlank('TAB_NOTIFICATIONS'));
beforeEach(async () => {
  store = await startSignedIn('employee');
  navigation.push('', { id: 'TAB_NOTIFICATIONS', name: 'TAB_NOTIFICATIONS' });
  store.dispatch(actions.getNumberOfNotification());
  // The first count must have arrived, or the later fall from 3 to 2 would prove nothing.
  await waitFor(() => expect(read()).toEqual({ count: UNREAD, badge: String(UNREAD) }));
});

const read = () => ({
  count: selectors.getNumberOfNotification(store.getState()),
  badge: getShown().layouts.get('TAB_NOTIFICATIONS')?.options?.badge,
});
const sent = async () => (await service.calls()).filter(({ call }) => call.startsWith('PUT'));

test('an opened push message is marked read, and the service counts the rest', async () => {
  // A message without an id has nothing to mark, so only the second action may lead to a PUT.
  store.dispatch(actions.markNotificationRequest({ activity: 'FAQ' }));
  store.dispatch(actions.markNotificationRequest({ id: '100100' }));
  await waitFor(() => expect(read()).toEqual({ count: UNREAD - 1, badge: String(UNREAD - 1) }));
  expect(await sent()).toMatchObject([{ call: `PUT ${PATH}/100100`, fields: [['is_read', 1]] }]);
});
