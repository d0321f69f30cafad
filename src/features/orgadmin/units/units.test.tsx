import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { gotoRoute } from '@/services/navigation';
import { prepareApp } from '../../../../tests/prepareApp';
import { press } from '../../../../tests/press';
import { openedScreen } from '../../../../tests/startApp';
import { type UnitKind, units } from './units';

const kinds = Object.keys(units) as UnitKind[];
const listOf = (kind: UnitKind) => `${kind.toUpperCase() as Uppercase<UnitKind>}_LIST_SCREEN` as const;

const forms = kinds.map(kind => units[kind].form);
const { service, start } = prepareApp(...kinds.map(listOf), ...forms, 'PICKER');
const user = userEvent.setup();

const rename = (label: string, name: string) => fireEvent.changeText(screen.getByLabelText(label), name);

async function openList(kind: UnitKind) {
  await start();
  act(() => gotoRoute(listOf(kind)));
}

/** The fields of the last call to a path. */
async function sentTo(path: string) {
  const sent = (await service.calls(`POST ${path}`)).at(-1);
  return Object.fromEntries(sent?.fields ?? []);
}

test.each([
  ['region', 'Name', 'Name', 'Miền Nam'],
  ['department', 'Name', 'Department', 'Phục vụ'],
  ['position', 'Name', 'Position', 'Quản lý'],
] as const)(
  'a %s is added, renamed and deleted, and the list follows without a call',
  async (kind, newLabel, label, known) => {
    const { path, paths } = units[kind];
    await openList(kind);
    await screen.findByRole('button', { name: known });
    await press('Add');
    rename(newLabel, 'Mới');
    await press('Create');
    await waitFor(() => expect(openedScreen().name).toBe(listOf(kind)));
    expect(await sentTo(paths.create)).toEqual({ name: 'Mới' });

    await press('Mới');
    rename(label, 'Mới hơn');
    fireEvent.changeText(screen.getByLabelText('Note'), 'Ghi chú');
    await press('Save');
    await press('Mới hơn');
    expect(await sentTo(paths.update)).toMatchObject({ name: 'Mới hơn', description: 'Ghi chú' });

    await press('Delete');
    await press('Agree');
    await waitFor(() => expect(openedScreen().name).toBe(listOf(kind)));
    expect(screen.queryByRole('button', { name: 'Mới hơn' })).toBeNull();
    expect(screen.getByRole('button', { name: known })).toBeTruthy();
    const loads = (await service.calls()).filter(
      ({ call, query }) => call === `GET ${path}` && query.page === '1',
    );
    // Two of them before something was sent.
    expect(loads).toHaveLength(3);
  },
);

test('a branch goes with the region that was chosen, and stays open when it is refused', async () => {
  await openList('branch');
  await press('Add');
  rename('Name', 'Hội An');
  await press('Create');
  await press('OK');
  expect(openedScreen().name).toBe('BRANCH_FORM_SCREEN');
  expect(screen.getByLabelText('Name').props.value).toBe('Hội An');

  await press(/^Region/);
  await user.press(await screen.findByRole('radio', { name: 'Miền Trung' }));
  await press('Create');
  await press('Hội An');
  await press('Region, Miền Trung');
  await user.press(await screen.findByRole('radio', { name: 'Miền Nam' }));
  await press('Save');
  await press('Hội An');
  await screen.findByRole('button', { name: 'Region, Miền Nam' });
  expect(await sentTo('branch/update')).toMatchObject({ name: 'Hội An', region_id: 31 });
});

test('what became of lost requests shows in the list', async () => {
  await openList('region');
  await press('Add');
  rename('Name', 'Mới');
  await service.next('POST region/add', { lose: 'reply' });
  await press('Create');
  await press('Mới');

  await service.next('POST region/delete', { lose: 'reply' });
  rename('Name', 'Miền Nam');
  await press('Delete');
  expect(screen.getByText(/^Do you want to delete.*Mới/)).toBeOnTheScreen();
  await press('Agree');
  await waitFor(() => expect(openedScreen().name).toBe('REGION_LIST_SCREEN'));
  expect(screen.queryByRole('button', { name: 'Mới' })).toBeNull();
});

test('a new record shows in the list although the reply doesn’t tell what it is', async () => {
  await openList('region');
  await press('Add');
  rename('Name', 'Mới');
  await service.next('POST region/add', { body: { error_code: 0 } });
  await service.next('GET region/list', { delay: 1 });
  await service.next('GET region/list', { body: { error_code: 0, data: [{ id: 39, name: 'Mới' }] } });
  await press('Create');
  await press('Mới');
});

test('a record is found after a lost reply although the service has dropped a blank from its name', async () => {
  await openList('region');
  await press('Add');
  rename('Name', 'Mới ');
  await service.next('GET region/list', { delay: 1 });
  await service.next('GET region/list', {
    body: { error_code: 0, data: [{ id: 39, name: 'Mới' }] },
    times: 9,
  });
  await service.next('POST region/add', { lose: 'reply' });
  await press('Create');
  await press('Mới');
});
