import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { gotoRoute } from '@/services/navigation';
import { prepareApp } from '../../../../tests/prepareApp';

const { service, start } = prepareApp('LOGIN_PROFILE');
const user = userEvent.setup();
const openProfile = () => act(() => gotoRoute('LOGIN_PROFILE'));

const headers = () => ({
  Authorization: `Bearer ${service.tokens('manager').api_token}`,
  'Content-Type': 'application/json',
});
const fetchRecord = async () => {
  const reply = await fetch(`${service.url}/api/v4/employee/detail?user_id=5002`, { headers: headers() });
  return (await reply.json()).data;
};

test('only what was touched is saved, over what others have changed meanwhile', async () => {
  const store = await start();
  await service.next('GET employee/detail', { lose: 'request' });
  openProfile();
  await screen.findByRole('button', { name: 'Retry' });
  expect(screen.queryByRole('button', { name: 'Save' })).toBeNull();
  await user.press(screen.getByRole('button', { name: 'Retry' }));

  const before = await fetchRecord();
  const name = await screen.findByLabelText(/^Full name/);
  await user.clear(name);
  await user.type(name, 'Trần Thu Nguyệt');
  const body = JSON.stringify({
    ...before,
    department_id: before.department_obj.id,
    position_id: before.position_obj.id,
    address: '7 Hàng Bạc',
  });
  await fetch(`${service.url}/api/v4/employee/update-employee`, { method: 'POST', headers: headers(), body });

  await user.press(screen.getByRole('button', { name: 'Save' }));
  await waitFor(() => expect(store.getState().user.user?.name).toBe('Trần Thu Nguyệt'));
  await waitFor(() => expect(store.getState().user.organization?.name).toBe('Trần Thu Nguyệt'));
  expect(await fetchRecord()).toEqual({ ...before, name: 'Trần Thu Nguyệt', address: '7 Hàng Bạc' });
});

test('saving clears nothing that the record names by its id only, or not at all', async () => {
  await start();
  const { branch_obj, department_obj, department_id, ...data } = await fetchRecord();
  const record = { ...data, branch_id: 12, payroll_config_id: 4 };
  await service.next('GET employee/detail', { body: { error_code: 0, data: record }, times: 2 });
  openProfile();
  await user.type(await screen.findByLabelText(/^Address/), ', tầng 3');
  await user.press(screen.getByRole('button', { name: 'Save' }));
  await waitFor(async () => expect(await service.calls('POST employee/update-employee')).toHaveLength(1));
  const [call] = await service.calls('POST employee/update-employee');
  const sent = Object.fromEntries(call?.fields ?? []);
  expect(sent).toMatchObject({ branch_id: 12, payroll_config_id: 4 });
  expect(sent).not.toHaveProperty('department_id');
});

test('others read their record, and a demo account saves nothing', async () => {
  await start({ is_demo_account: 1 });
  openProfile();
  await user.press(await screen.findByRole('button', { name: 'Save' }));
  await screen.findByText('This feature is accessible only to registered accounts');
  screen.unmount();

  await start({ client_role: 'EMPLOYEE' });
  openProfile();
  await screen.findByText('2 Lê Lợi, Quận 1');
  expect(screen.queryByRole('button', { name: 'Save' })).toBeNull();
});
