import { act, screen, userEvent } from '@testing-library/react-native';
import { logFile } from '@/platform/files/logFile';
import { textFile } from '@/platform/files/textFile';
import { push } from '@/platform/notifications/push';
import { gotoRoute } from '@/services/navigation';
import { prepareApp } from '../../../../tests/prepareApp';
import { press } from '../../../../tests/press';
import { openedScreen } from '../../../../tests/startApp';

const { service, start } = prepareApp('HELP_AND_SUPPORT', 'PICKER');
const user = userEvent.setup();

afterEach(() => logFile.removeAll());

async function openTicket(area: string, problem: string) {
  await start();
  act(() => gotoRoute('HELP_AND_SUPPORT'));
  await press('Send');
  await screen.findByText('Please choose what your problem is about');
  await press(/^What is your problem about/);
  await press(area, 'radio');
  await press(/^Problem/);
  await press(problem, 'radio');
}
const sent = async () => (await service.calls('POST employee/employee-log-v2')).at(-1)?.fields;

test('a ticket about clocking takes the log along, which stays until support has it', async () => {
  await logFile.append('clocked in');
  await openTicket('Time tracking', 'Shifts are not shown');
  await user.type(screen.getByLabelText('Content'), 'Từ hôm qua');
  await service.next('POST employee/employee-log-v2', { lose: 'reply' });
  await press('Send');
  await screen.findByText(/^No clear response was received/);
  await press('OK');
  expect(await logFile.list()).toHaveLength(1);

  await press('Send');
  await screen.findByText(/may have arrived/);
  await press('Send');
  await press('Close');
  expect(openedScreen().name).not.toBe('HELP_AND_SUPPORT');
  expect(await logFile.list()).toEqual([]);
  expect(await sent()).toEqual([
    ['title', 'Trần Thu Bình'],
    ['username', 'Trần Thu Bình'],
    ['user_id', '5002'],
    ['email', 'user2@example.com'],
    ['phone', '0901000002'],
    ['message', 'Từ hôm qua'],
    ['category', 'Time tracking'],
    ['key', 'attendance'],
    ['type', 'Shifts are not shown'],
    ['data', expect.anything()],
  ]);
});

test('one about missing notifications takes the state of push messages, and leaves the log alone', async () => {
  await logFile.append('clocked in');
  const state = { hasPrompted: true } as Awaited<ReturnType<typeof push.getState>>;
  jest.spyOn(push, 'getState').mockResolvedValue(state);
  const write = jest.spyOn(textFile, 'write');
  await openTicket('Notifications', 'No notifications arrive');
  await press('Send');
  await press('Close');
  expect(write).toHaveBeenCalledWith('logNotification.txt', '{"hasPrompted":true}');
  expect((await sent())?.map(([name]) => name)).toContain('data');
  expect(await logFile.list()).toHaveLength(1);
});

test('one about position tracking takes the log along too, and leaves it for the next', async () => {
  await logFile.append('tracking: started');
  await openTicket('Time tracking', 'Position tracking during a shift fails');
  await press('Send');
  await press('Close');
  expect((await sent())?.map(([name]) => name)).toContain('data');
  expect(await logFile.list()).toHaveLength(1);
});
