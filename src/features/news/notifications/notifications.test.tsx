import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { gotoRoute } from '@/services/navigation';
import { openNotification } from '@/services/navigation/openNotification';
import { readNotification } from '@/services/navigation/screenTable';
import { reloadNotifications } from '@/services/notifications';
import { actions, selectors } from '@/state';
import { prepareApp } from '../../../../tests/prepareApp';
import { press } from '../../../../tests/press';
import { openedScreen } from '../../../../tests/startApp';
import { readTitle } from './readTitle';

const { service, start } = prepareApp('TAB_NOTIFICATIONS', 'RULE_DETAIL', 'GENERAL_FILTER');
const PATH = '/notification/api/v1/notifications';
const countShown = (count: number) =>
  screen.findByRole('tab', { name: new RegExp(`Notifications.*${count}`) });

async function openCentre() {
  const store = await start();
  act(() => void store.dispatch(actions.getNumberOfNotification()));
  act(() => gotoRoute('TAB_NOTIFICATIONS'));
  await screen.findByText('NEW NOTIFICATION');
  await countShown(0);
  return store;
}

test('messages count as read once they were there to see, and look new until they load again', async () => {
  const store = await start();
  const keptAsRead = () =>
    selectors.getDataNotification(store.getState()).items?.map(item => item.is_read === 1);
  act(() => void store.dispatch(actions.getNumberOfNotification()));
  await service.next(`GET ${PATH}`, { status: 500 });
  act(() => gotoRoute('TAB_NOTIFICATIONS'));
  const retry = await screen.findByRole('button', { name: 'Retry' });
  await service.next(`GET ${PATH}`, { delay: 300 });
  await userEvent.press(retry);
  await press('News', 'tab');
  await waitFor(() => expect(keptAsRead()).toContain(false));
  await countShown(3);
  expect(await service.calls(`PUT ${PATH}`)).toEqual([]);

  await press(/^Notifications/, 'tab');
  await countShown(0);
  expect(screen.getAllByRole('button', { name: /^Read:/ })).toHaveLength(3);
  expect(keptAsRead()).not.toContain(false);
  act(reloadNotifications);
  await waitFor(() => expect(screen.queryByRole('button', { name: /^Read:/ })).not.toBeOnTheScreen());
  expect(await service.calls(`PUT ${PATH}`)).toHaveLength(1);
});

test('a late answer changes the row that was pressed, and the service counts', async () => {
  const store = await openCentre();
  act(reloadNotifications);
  await service.next(`PUT ${PATH}/100201`, { delay: 500 });
  const [, second, third] = selectors.getDataNotification(store.getState()).items ?? [];
  await press(/^Unread: .* đã đăng tin/);
  await press(/^Delete: Lịch làm việc/);
  await press('Agree');
  await countShown(1);
  expect(selectors.getDataNotification(store.getState()).items?.slice(0, 2)).toEqual([
    { ...second, is_read: 0 },
    { ...third, is_read: 1 },
  ]);
});

test('what arrives joins the filtered list, which keeps its rows until then', async () => {
  await openCentre();
  await press('Filter');
  await press('Request', 'radio');
  await press('Apply Filters');
  await waitFor(() => expect(screen.queryByText(/^Lịch làm việc/)).not.toBeOnTheScreen());
  const held = await screen.findByText(/làm thêm giờ/);

  const arrived = { id: 1, is_read: 0, title: 'Đơn mới', source: 'request' };
  await service.next(`GET ${PATH}`, { body: { data: { items: [arrived], meta: { total_pages: 1 } } } });
  act(reloadNotifications);
  expect(held).toBeOnTheScreen();
  await screen.findByText('Đơn mới');
  const lists = await service.calls(`GET ${PATH}`);
  expect(lists.at(-1)?.query).toMatchObject({ source: 'request', page: '1' });
});

test('the button says what the list is filtered by, and another tab ends the filter', async () => {
  await openCentre();
  await press('Filter');
  await press('System', 'radio');
  await service.next(`GET ${PATH}`, { body: { data: { items: [], meta: { total_pages: 1 } } } });
  await press('Apply Filters');
  await screen.findByText('Sorry! No result found');
  expect(screen.getByRole('button', { name: 'Filter: System' })).toBeOnTheScreen();
  await press('News', 'tab');
  await press(/^Notifications/, 'tab');
  await screen.findByText(/^Lịch làm việc/);
  await press('Filter');
  expect(screen.getByRole('radio', { name: 'System' })).not.toBeChecked();
});

test('a notification opens its screen, tells if it can’t, and without one does nothing', async () => {
  await openCentre();
  await press(/^Camera không/);
  expect(openedScreen().name).toBe('TAB_NOTIFICATIONS');
  await press(/^Một nội quy đã bị xóa/);
  await screen.findByText("This notification can't be opened");
  await press(/^Nội quy ca làm việc/);
  expect(openedScreen()).toEqual({ name: 'RULE_DETAIL', props: { id: 845 } });
});

test('what a screen needs may also stand beside the record, but the id there is that of the notification', async () => {
  await start();
  const url = 'https://partner.example';
  act(() => void openNotification({ activity: 'WEBVIEW_SCREEN', id: 7, url }));
  expect(openedScreen()).toEqual({ name: 'WEBVIEW_SCREEN', props: { url } });
  act(() => void openNotification({ activity: 'EDIT_TASK', id: 7, data: { id: 6013 } }));
  expect(openedScreen()).toEqual({ name: 'EDIT_TASK', props: { data: { id: 6013 } } });
  expect(openNotification({ activity: 'RULE_DETAIL', id: 7 })).toBe(false);
});

test.each([
  ['WEBVIEW_SCREEN', { url: 'https://partner.example', title: 'x' }, { url: 'https://partner.example' }],
  ['WEBVIEW_SCREEN', { url: 'javascript:alert(1)' }, undefined],
  ['INFORMATION_DETAIL', { id: 900, refreshList: 'x' }, { data: { id: 900 } }],
  ['INFORMATION_DETAIL', {}, undefined],
  ['ANNOUNCEMENT_LIST', { room: { rid: 'r1' } }, { room: { rid: 'r1', name: '' } }],
  ['ANNOUNCEMENT_LIST', { room: null }, undefined],
  [
    'GENERAL_SELECT_ITEMS',
    { title: 'Lễ', items: [{ name: 'Tết' }, 7], api: 'auth/shared-link/close' },
    { title: 'Lễ', items: [{ id: 0, name: 'Tết' }] },
  ],
])('%s takes from %o only what it needs', (screenId, data, props) => {
  expect(readNotification(screenId, data)).toEqual(props);
});

test.each([
  ['An', 'An đã duyệt đơn', 'Đã duyệt đơn'],
  ['An', 'Bình đã duyệt đơn', 'Bình đã duyệt đơn'],
  [undefined, ' ca làm sắp bắt đầu', 'Ca làm sắp bắt đầu'],
])('the text of %s: "%s"', (name, title, shown) => {
  expect(readTitle({ id: 1, is_read: 0, title, created_user_obj: name ? { name } : null })).toBe(shown);
});
