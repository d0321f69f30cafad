import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { navigation } from '@/platform/navigation';
import { getComponentId, gotoRoute, type ScreenProps } from '@/services/navigation';
import { uncheckedPath } from '@/services/rest/endpoints';
import { settle } from '../../../tests/dialogHost';
import { prepareApp } from '../../../tests/prepareApp';
import { press } from '../../../tests/press';
import { openedScreen } from '../../../tests/startApp';

const { service, start } = prepareApp('PICKER');
const user = userEvent.setup();

async function open(props: ScreenProps['PICKER']) {
  await start();
  act(() => gotoRoute('PICKER', props));
  await screen.findByText('Select');
}
const choose = async (name: string) => user.press(await screen.findByRole('radio', { name }));
const search = (text: string) => fireEvent.changeText(screen.getByPlaceholderText('Search'), text);

test('one row closes the picker, then answers', async () => {
  const onSelectItem = jest.fn(() => expect(openedScreen().name).not.toBe('PICKER'));
  await open({ api: uncheckedPath('region/list?is_onboarding=1'), params: { is_all: 1 }, onSelectItem });
  await choose('Miền Nam');
  expect(onSelectItem).toHaveBeenCalledWith(expect.objectContaining({ id: 31 }));
  const { query } = (await service.calls()).find(({ call }) => call === 'GET region/list') ?? {};
  expect(query).toEqual({ is_onboarding: '1', is_all: '1' });
});

test('several rows are handed over when saved, told apart by value, and the list given stays as it was', async () => {
  const given = [{ id: '52' }];
  const onSelectItem = jest.fn();
  await open({ api: 'position/list', multiSelect: true, selectedItem: given, onSelectItem });
  const press = async (name: string) => user.press(await screen.findByRole('checkbox', { name }));
  await press('Trưởng chi nhánh');
  await press('Phục vụ');
  await user.press(screen.getByRole('button', { name: 'Save' }));
  expect(onSelectItem).toHaveBeenCalledWith([expect.objectContaining({ id: 53 })]);
  expect(given).toHaveLength(1);
});

test('ticks are not thrown away by one wrong press, and nobody is asked who has changed nothing', async () => {
  const selectedItem = [{ id: '52' }];
  await open({ api: 'position/list', multiSelect: true, selectedItem });
  const pressRow = async () => user.press(await screen.findByRole('checkbox', { name: 'Phục vụ' }));
  await pressRow();
  await press('Close');
  await press('Keep editing');
  expect(screen.getByRole('checkbox', { name: 'Phục vụ' })).toBeChecked();
  await pressRow();
  await press('Close');
  expect(openedScreen().name).not.toBe('PICKER');
});

test('what was chosen of another list can be left out', async () => {
  const onSelectItem = jest.fn();
  const selectedItem = [{ id: 1 }, { id: 52 }];
  await open({ api: 'position/list', multiSelect: true, onlyListed: true, selectedItem, onSelectItem });
  await screen.findByRole('checkbox', { name: 'Phục vụ' });
  await user.press(screen.getByRole('button', { name: 'Save' }));
  expect(onSelectItem).toHaveBeenCalledWith([{ id: 52 }]);
});

test.each([
  ['DA NANG', {}, 'Đà Nẵng'],
  ['+07', { timezone: true }, 'Asia/Ho_Chi_Minh'],
  ['gmt+09', { timezone: true }, 'Asia/Tokyo'],
])('"%s" finds its row', async (text, props, found) => {
  const zones = ['Asia/Ho_Chi_Minh', 'Asia/Tokyo'];
  await open({ data: 'timezone' in props ? zones : ['Đà Nẵng', ...zones], search: true, ...props });
  await screen.findByRole('radio', { name: 'Asia/Tokyo' });
  search(text);
  expect(screen.getByRole('radio')).toHaveTextContent(found);
  search('nowhere');
  expect(screen.getByText('This page has no data')).toBeTruthy();
});

test('the row that is always there is the only one of an empty list', async () => {
  await service.next('GET group/list', { body: { error_code: 0, data: [] } });
  await open({ api: 'group/list', defaultItem: { id: null, name: 'None' } });
  expect(await screen.findAllByRole('radio')).toHaveLength(1);
  await settle();
});

test('prepared rows of further pages join those before, below the one that is always there', async () => {
  const page = (names: string[]) => ({ body: { error_code: 0, data: { found: names } } });
  await service.next('GET group/list', page(['Một', 'Hai']));
  await service.next('GET group/list', page(['Ba']));
  await service.next('GET group/list', page([]));
  await open({
    api: 'group/list',
    isPaging: true,
    defaultItem: { id: null, name: 'None' },
    preSetDataFunction: async (data: { found: string[] }) => data.found.map(name => ({ id: name, name })),
  });
  await screen.findByRole('radio', { name: 'Ba' });
  expect(screen.getAllByRole('radio')).toHaveLength(4);
  expect(screen.getByRole('radio', { name: 'None' })).toBeChecked();
});

test('rows that were handed over follow their owner', async () => {
  await open({ data: [{ id: 1, name: 'Một' }] });
  await screen.findByRole('radio', { name: 'Một' });
  act(() => navigation.updateProps(getComponentId(), { data: [{ id: 2, name: 'Hai' }] }));
  expect(screen.getByRole('radio')).toHaveTextContent('Hai');
});
