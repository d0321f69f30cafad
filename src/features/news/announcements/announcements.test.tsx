import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { gotoRoute } from '@/services/navigation';
import { settle } from '../../../../tests/dialogHost';
import { prepareApp } from '../../../../tests/prepareApp';
import { openedScreen } from '../../../../tests/startApp';

const { service, start } = prepareApp('ANNOUNCEMENT_LIST', 'ANNOUNCEMENT_FORM');
const user = userEvent.setup();
async function press(name: string | RegExp) {
  const [first] = await screen.findAllByRole('button', { name });
  if (first) await user.press(first);
  await settle();
}
const open = (role: string) =>
  act(() => gotoRoute('ANNOUNCEMENT_LIST', { room: { rid: 'r1', name: 'Quán', room_role: { role } } }));

test('the one who leads the workplace changes and deletes what stands in its room', async () => {
  await start();
  open('shop');
  await press(/^More: Họp lúc 8 giờ/);
  await press('Edit');
  const message = 'Họp lúc 8 giờ sáng thứ Hai, tại tầng 2.';
  const post = { id: 900, message, is_pin: 1, category: { id: 1, name: 'Nội bộ' } };
  await service.next('GET message/detail', { body: { data: post } });
  fireEvent.changeText(screen.getByLabelText('Content'), 'Họp lúc 9 giờ');
  await press('Create');
  await screen.findByText('Họp lúc 9 giờ');
  const { fields = [] } = (await service.calls()).find(({ call }) => call.endsWith('message-update')) ?? {};
  expect(Object.fromEntries(fields)).toMatchObject({ id: 900, cat_id: 1, is_pin: 1, room_id: 'r1' });

  await press('More: Họp lúc 9 giờ');
  await press('Delete');
  await press('Agree');
  await waitFor(() => expect(screen.queryByText('Họp lúc 9 giờ')).not.toBeOnTheScreen());
});

test.each([
  ['shop', 'BRANCH', false],
  ['region', 'MANAGER', false],
  ['region', 'REGION', true],
  ['branch', 'BRANCH', true],
])('in the room of a %s, %s may change them: %s', async (role, client_role, mayChange) => {
  await start({ client_role });
  open(role);
  await screen.findAllByText(/^Họp lúc/);
  expect(screen.queryAllByRole('button', { name: /^More: / }).length > 0).toBe(mayChange);
  await press(/^Nội bộ/);
  expect(openedScreen().name).toBe('ANNOUNCEMENT_FORM');
  expect(screen.queryByRole('button', { name: 'Create' })).toBeNull();
});
