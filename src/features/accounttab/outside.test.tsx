import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { gotoRoute } from '@/services/navigation';
import { openNotification } from '@/services/navigation/openNotification';
import { actions } from '@/state';
import { prepareApp } from '../../../tests/prepareApp';
import { press } from '../../../tests/press';
import { openedScreen } from '../../../tests/startApp';

const { service, start } = prepareApp('ADMIN_PANEL_LOGIN', 'MODAL_SURVEY');
const user = userEvent.setup();

test.each([
  ['BROWSER', { title: 'A', source: { url: 'https://hoxly.example' }, html: 'x' }, true],
  ['BROWSER', { title: 'A', source: { uri: 'https://hoxly.example' } }, true],
  ['BROWSER', { title: 'A', source: { html: '<script>' } }, false],
  ['BROWSER', { title: 'A', source: { url: 'javascript:alert(1)' } }, false],
  ['ADMIN_PANEL_LOGIN', { code: 'somebody else’s' }, false],
  ['MODAL_SET_PASSWORD', {}, false],
  ['MODAL_SURVEY', {}, false],
  ['MAPVIEW', { place: { latitude: '10.7', longitude: 106 } }, true],
  ['MAPVIEW', { place: { name: 'Nowhere' } }, false],
])('a notification opens %s with %j: %s', async (activity, data, opens) => {
  await start();
  act(() => openNotification({ activity, data }));
  expect(openedScreen().name === activity).toBe(opens);
});

test('notifications lead nobody to what their menus don’t offer', async () => {
  const store = await start({ client_role: 'EMPLOYEE' });
  act(() => void store.dispatch(actions.getPrivilegesSuccess({ keys: { AttendanceButton: 1 } })));
  const data = { employeeInfo: { id: 5002 }, currMonth: 0, currYear: 2027, data: { id: 1 } };
  const opened = ['TAB_IN_OUT_HISTORY', 'SALARY_TABLE_LIST', 'ALLOWANCE'].filter(activity => {
    act(() => openNotification({ activity, data }));
    return openedScreen().name === activity;
  });
  expect(opened).toEqual(['TAB_IN_OUT_HISTORY']);
});

test('a browser is signed in only after the user has seen which one it is', async () => {
  await start();
  await service.next('POST auth/login-with-qr-code', { lose: 'request' });
  act(() => gotoRoute('ADMIN_PANEL_LOGIN', { code: 'browser-1' }));
  await screen.findByRole('button', { name: 'Retry' });
  expect(screen.queryByRole('button', { name: 'Confirm' })).toBeNull();
  await press('Retry');
  await screen.findByText('Windows 11, Firefox');
  await press('Confirm');
  await waitFor(() => expect(openedScreen().name).not.toBe('ADMIN_PANEL_LOGIN'));

  act(() => gotoRoute('ADMIN_PANEL_LOGIN', { code: 'browser-1' }));
  await screen.findByText(/^The QR code has expired/);
  expect(openedScreen().name).not.toBe('ADMIN_PANEL_LOGIN');
});

test('a survey is sent with what was answered, and without comments that are hidden again', async () => {
  await start();
  act(() => gotoRoute('MODAL_SURVEY', { survey_code: 'KS7' }));
  await press('Chưa hài lòng', 'radio');
  await user.type(screen.getByLabelText(/^Please let Hoxly know/), 'Chậm');
  await press('Hài lòng', 'radio');
  await press('Chấm công', 'checkbox');
  await press('Tính năng khác', 'checkbox');
  await press('Chấm công', 'checkbox');
  await user.type(screen.getByLabelText(/^Please let Hoxly know/), 'Bản đồ');
  await press('Later');
  await press('Keep editing');
  await press('Send');
  await screen.findByText('Cảm ơn bạn đã góp ý!');
  const call = (await service.calls()).find(one => one.call === 'POST survey/answer');
  expect(Object.fromEntries(call?.fields ?? [])).toEqual({
    id: 7,
    code: 'KS7',
    answers: [
      { id: 3, type: 'checkbox', answer: [2], show_suggest: 1, suggest: 'Bản đồ' },
      { id: 12, type: 'radio', answer: 1, show_suggest: 0 },
    ],
  });
});

test('who ignores a survey is asked nothing about it, also if no answer comes', async () => {
  await start();
  await service.next('POST survey/answer', { lose: 'reply' });
  act(() => gotoRoute('MODAL_SURVEY', { survey_code: 'KS7' }));
  await press('press here', 'link');
  expect(openedScreen().name).not.toBe('MODAL_SURVEY');
  await screen.findByText(/^The internet connection/);

  act(() => gotoRoute('MODAL_SURVEY', { survey_code: 'KS7' }));
  await press('Hài lòng', 'radio');
  await press('Send');
  await screen.findByText('Cảm ơn bạn đã góp ý!');
});
