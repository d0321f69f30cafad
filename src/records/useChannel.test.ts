import { renderHook, waitFor } from '@testing-library/react-native';
import { hoxlySocket } from '@/services/realtime/hoxlySocket';
import { setApiToken } from '@/services/session';
import { useStandIn } from '../../tests/standIn';
import { useChannel } from './useChannel';

const service = useStandIn();
afterAll(() => hoxlySocket.disconnect());

function listen(name: string | undefined) {
  const [onChange, readAgain] = [jest.fn(), jest.fn()];
  const hook = renderHook((channel: string | undefined) => useChannel(channel, onChange, readAgain), {
    initialProps: name,
  });
  return { ...hook, onChange, readAgain };
}

const heardBy = (count: number, name: string, change = {}) =>
  waitFor(async () => expect(await service.tell(name, change)).toBe(count), { timeout: 4_000 });

test('a list and a detail hear the same project, each for as long as it is shown', async () => {
  const [list, detail] = [listen('project 1'), listen(undefined)];
  await setApiToken(service.tokens('employee').api_token);
  hoxlySocket.connect();
  await heardBy(1, 'project 1');
  detail.rerender('project 1');
  await heardBy(1, 'project 1', { action: 'delete' });
  await waitFor(() => expect(detail.onChange).toHaveBeenCalledWith({ action: 'delete' }));

  detail.unmount();
  await heardBy(1, 'project 1', { action: 'insert' });
  await waitFor(() => expect(list.onChange).toHaveBeenLastCalledWith({ action: 'insert' }));
  expect(detail.onChange).toHaveBeenCalledTimes(1);

  list.rerender('project 2');
  await heardBy(1, 'project 2');
  expect(await service.tell('project 1', {})).toBe(0);
});

test('what a lost connection has kept back is read again once it is restored', async () => {
  const { readAgain } = listen('project 1');
  hoxlySocket.connect();
  await heardBy(1, 'project 1');
  expect(readAgain).not.toHaveBeenCalled();
  await service.cut();
  await waitFor(() => expect(readAgain).toHaveBeenCalledTimes(1), { timeout: 4_000 });
  await heardBy(1, 'project 1');
});
