import { waitFor } from '@testing-library/react-native';
import { getShown, navigation } from '@/platform/navigation';
import { setApiToken } from '@/services/session';
import { actions, selectors } from '@/state';
import { useStandIn } from '../../../tests/standIn';
import { registerBlank, shownScreens, startApp } from '../../../tests/startApp';

const service = useStandIn();
const PATH = '/notification/api/v1/notifications';
const items = [1, 2, 3, 4].map(id => ({ id, is_read: 0 }));

beforeAll(() => registerBlank('INTRO', 'TAB_NOTIFICATIONS'));

/** Opens the notification centre with three unread notifications, which are counted and listed. */
async function openCentre() {
  const store = await startApp();
  await waitFor(() => expect(shownScreens()).toEqual(['INTRO']));
  await setApiToken(service.tokens('employee').api_token);
  navigation.push('', { id: 'TAB_NOTIFICATIONS', name: 'TAB_NOTIFICATIONS' });
  await service.next(`GET ${PATH}/unread-count`, { body: { error_code: 0, data: { unread_count: 3 } } });
  await service.next(`GET ${PATH}`, {
    body: { error_code: 0, data: { items, meta: { current_page: 1, total_pages: 2 } } },
  });
  store.dispatch(actions.getNumberOfNotification());
  store.dispatch(actions.getListNotification());
  const read = () => {
    const state = store.getState();
    return {
      count: selectors.getNumberOfNotification(state),
      badge: getShown().layouts.get('TAB_NOTIFICATIONS')?.options?.badge,
      read: selectors
        .getDataNotification(state)
        .items?.filter(({ is_read }) => is_read)
        .map(({ id }) => id),
    };
  };
  await waitFor(() => expect(read()).toEqual({ count: 3, badge: '3', read: [] }));
  return { dispatch: store.dispatch, read };
}

test.each([
  ['two marked read', { indexNoti: [0, 2], isRead: 1 }, { count: 1, badge: '1', read: [1, 3] }],
  [
    'more marked read than were counted',
    { indexNoti: [0, 1, 2, 3], isRead: 1 },
    { count: 0, badge: undefined, read: [1, 2, 3, 4] },
  ],
  ['one marked unread', { indexNoti: [1], isRead: 0 }, { count: 4, badge: '4', read: [] }],
  ['all marked read', { isAll: true, isRead: 1 }, { count: 0, badge: undefined, read: [1, 2, 3, 4] }],
])('%s', async (_, marked, expected) => {
  const { dispatch, read } = await openCentre();
  dispatch(actions.markNotificationAsReadUnreadSuccess(marked));
  await waitFor(() => expect(read()).toEqual(expected));
});

test('an opened push message is marked read, and the count stays', async () => {
  const { dispatch, read } = await openCentre();
  await service.next(`PUT ${PATH}/2`, { body: { error_code: 0 } });
  dispatch(actions.markNotificationRequest({ activity: 'FAQ' }));
  dispatch(actions.markNotificationRequest({ id: '2' }));
  await waitFor(() => expect(read()).toEqual({ count: 3, badge: '3', read: [2] }));
  expect((await service.calls()).at(-1)).toMatchObject({ fields: [['is_read', 1]] });
});

test('opening the first tab clears the count once, unless the service refuses', async () => {
  const { dispatch, read } = await openCentre();
  await service.next(`PUT ${PATH}`, { body: { message: 'no code' } });
  const puts = async () => (await service.calls()).filter(({ call }) => call === `PUT ${PATH}`).length;
  dispatch(actions.resetNotificationCount());
  await waitFor(async () => expect(await puts()).toBe(1));
  expect(read().count).toBe(3);

  dispatch(actions.resetNotificationCount());
  await waitFor(() => expect(read()).toEqual({ count: 0, badge: undefined, read: [] }));
  dispatch(actions.resetNotificationCount());
  expect(await puts()).toBe(2);
});

test('a page of several types asks for each', async () => {
  const { dispatch } = await openCentre();
  dispatch(actions.getListNotification({ page: 2, type: ['shift', 'news'] }));
  await waitFor(async () =>
    expect((await service.calls()).at(-1)?.query).toEqual({
      fix_result: '1',
      page: '2',
      'type[0]': 'shift',
      'type[1]': 'news',
    }),
  );
});
