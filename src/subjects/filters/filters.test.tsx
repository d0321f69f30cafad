/*
 * Drives the filter screens as a user would: it starts the app, opens a route with props, presses
 * what it finds by role and name, and then checks what the callback received and which requests
 * were sent. The first group covers the filter by several criteria, the second the screens for a
 * single one. Places are known by id: region 31 has the branches 11 and 12, region 32 has branch
 * 13.
 */
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { gotoRoute, type ScreenProps } from '@/services/navigation';
import type { Organization } from '@/state';
import { settle } from '../../../tests/dialogHost';
import { prepareApp } from '../../../tests/prepareApp';
import { openedScreen } from '../../../tests/startApp';

const { service, start } = prepareApp('GENERAL_FILTER', 'FILTER_SHIFT', 'FILTER_BRANCH');
const user = userEvent.setup();

/**
 * Finding by role waits for the element, so a press may be asked for while the rows are still
 * loading.
 */
async function press(role: 'button' | 'tab' | 'radio' | 'checkbox', name: string) {
  await user.press(await screen.findByRole(role, { name }));
  await settle();
}
const kinds = () => screen.getAllByRole('tab');
/**
 * The values arrive as text, which is why the tests expect '1' and '32' where numbers were given.
 */
const sent = async (call: string) => (await service.calls(call)).map(({ query }) => query);

/**
 * Waits for the button only. The rows may still be on their way when this returns.
 */
async function openGeneral(props: ScreenProps['GENERAL_FILTER'], membership?: Partial<Organization>) {
  await start(membership);
  act(() => gotoRoute('GENERAL_FILTER', props));
  await screen.findByRole('button', { name: 'Apply Filters' });
}

describe('the general filter', () => {
  const places = ['region', 'branch', 'department'];

  test.each([
    ['MANAGER', ['Region', 'Branch', 'Department']],
    ['BRANCH', ['Branch', 'Department']],
    ['EMPLOYEE', ['Department']],
  ])('offers to the role %s only what it can choose', async (client_role, offered) => {
    await openGeneral({ parents: places }, { client_role });
    // The count comes first, since the names alone would not notice a tab too many.
    expect(kinds()).toHaveLength(offered.length);
    for (const name of offered) expect(screen.getByRole('tab', { name })).toBeTruthy();
  });

  test('stands empty when the role leaves nothing to choose', async () => {
    const onFilter = jest.fn();
    const selectedData = { region: { id: 31 } };
    await openGeneral({ parents: ['region'], selectedData, onFilter }, { client_role: 'EMPLOYEE' });
    await press('button', 'Apply Filters');
    // The region can't be seen or changed here, yet it has to come back as it was given instead of
    // being dropped.
    expect(onFilter).toHaveBeenCalledWith(selectedData);
  });

  test('narrows branches by the chosen region, and hands over one or several by kind', async () => {
    // The check inside the callback proves the order: the choice is handed over while the filter
    // is still open, and the last line of the test sees it closed.
    const onFilter = jest.fn(() => expect(openedScreen().name).toBe('GENERAL_FILTER'));
    await openGeneral({ parents: places, multiSelect: { branch: 1 }, onFilter });
    await press('radio', 'Miền Nam');
    await press('tab', 'Branch');
    await press('checkbox', 'Quận 1');
    await press('checkbox', 'Thủ Đức');
    // The second press unticks: the branches go from 11 to 11 and 12, then to 12 alone.
    await press('checkbox', 'Quận 1');
    // This branch belongs to region 32, and 31 is chosen.
    expect(screen.queryByRole('checkbox', { name: 'Đà Nẵng' })).toBeNull();
    await press('button', 'Apply Filters');
    expect(onFilter).toHaveBeenCalledWith({
      region: expect.objectContaining({ id: 31 }),
      branch: [expect.objectContaining({ id: 12 })],
    });
    expect(openedScreen().name).not.toBe('GENERAL_FILTER');
  });

  test('forgets a branch that lies outside the region chosen next: its row is not there to be unticked', async () => {
    const onFilter = jest.fn();
    await openGeneral({ parents: places, multiSelect: { branch: 1 }, onFilter });
    await press('tab', 'Branch');
    await press('checkbox', 'Quận 1');
    await press('checkbox', 'Đà Nẵng');
    await press('tab', 'Region');
    await press('radio', 'Miền Trung');
    await press('button', 'Apply Filters');
    // Branches 11 and 13 were ticked before there was a region. Region 32 has only 13, so 11 goes
    // without having been unticked.
    expect(onFilter).toHaveBeenCalledWith({
      region: expect.objectContaining({ id: 32 }),
      branch: [expect.objectContaining({ id: 13 })],
    });
  });

  test('marks only the kinds by which it will filter', async () => {
    await openGeneral({ parents: places });
    // The dot has neither text nor role, so counting the children of the tab is how the test sees
    // it.
    const drawn = () => screen.getByRole('tab', { name: 'Branch' }).children.length;
    const unmarked = drawn();
    await press('tab', 'Branch');
    await press('radio', 'Quận 1');
    expect(drawn()).toBe(unmarked + 1);
    await press('tab', 'Region');
    await press('radio', 'Miền Trung');
    // Quận 1 lies in region 31, so choosing 32 takes the mark away although nobody unselected the
    // branch.
    expect(drawn()).toBe(unmarked);
  });

  test('asks for the branches of a region only, for whoever leads it', async () => {
    await openGeneral({ parents: ['branch'] }, { client_role: 'REGION', region_id: 32 });
    await screen.findByRole('radio', { name: 'Đà Nẵng' });
    await settle();
    // Compares the whole list, so a second request, a page number or a missing region would each
    // fail. Settling first gives a late request time to show up.
    expect(await sent('GET branch/list')).toEqual([{ is_all: '1', region_id: '32' }]);
  });

  test.each<[string, Partial<Organization>, string, string[]]>([
    ['a branch', { client_role: 'BRANCH', branch_id: 12 }, 'branch', ['Thủ Đức']],
    [
      'several branches',
      { client_role: 'BRANCH', branch_id: 12, branch_plus_ids: [13] },
      'branch',
      ['Thủ Đức', 'Đà Nẵng'],
    ],
    ['a region', { client_role: 'REGION', region_id: 32 }, 'region', ['Miền Trung']],
  ])('offers to who leads %s nothing beyond', async (_, membership, kind, names) => {
    await openGeneral({ parents: [kind] }, membership);
    const rows = await screen.findAllByRole('radio');
    await settle();
    expect(rows).toHaveLength(names.length);
    // Compared by position: branch 12 comes before the added 13.
    for (const [at, name] of names.entries()) expect(rows[at]).toHaveTextContent(name);
  });

  test('keeps each search to its kind, and shows again what it has loaded', async () => {
    await openGeneral({ parents: ['employee', 'position'] });
    await screen.findByRole('radio', { name: 'Nguyễn Minh An' });
    fireEvent.changeText(screen.getByPlaceholderText('Search'), 'Giang');
    await waitFor(() => expect(screen.queryByText('Nguyễn Minh An')).not.toBeOnTheScreen());
    const asked = await sent('GET employee/list');
    // A new search begins at page 1.
    expect(asked.at(-1)).toEqual({ page: '1', 'filter[name]': 'Giang' });
    await press('tab', 'Position');
    await press('radio', 'Quản lý');
    await press('tab', 'Employees');
    expect(await screen.findByRole('radio', { name: 'Hoàng Thanh Giang' })).toBeTruthy();
    // No request was added by coming back to the tab, so its rows are those loaded before.
    expect(await sent('GET employee/list')).toEqual(asked);
    // The search typed under Employees must not reach the positions.
    expect((await sent('GET position/list-position-v2'))[0]).toEqual({ page: '1' });
  });

  test('offers types of request while requests are chosen, and clears back to where it began', async () => {
    // The key decides, not the id or the name: choosing 'request' adds the tab for request types,
    // and choosing 'shift' takes it away again.
    const data = [
      { id: 1, key: 'request', name: 'Yêu cầu' },
      { id: 2, key: 'shift', name: 'Ca' },
    ];
    const onFilter = jest.fn();
    await openGeneral({
      parents: ['notification'],
      default_parent: ['notification'],
      customData: { notification: { name: { id: 'source', defaultMessage: 'Source' }, data } },
      onFilter,
    });
    await press('radio', 'Yêu cầu');
    await press('tab', 'Request type');
    await press('radio', 'Tăng ca');
    await press('tab', 'Source');
    await press('radio', 'Ca');
    expect(kinds()).toHaveLength(1);
    await press('button', 'Clear Filters');
    expect(screen.getByRole('radio', { name: 'Ca' })).not.toBeChecked();
    await press('button', 'Apply Filters');
    // Empty also of the request type, which was chosen under a tab that is no longer there.
    expect(onFilter).toHaveBeenCalledWith({});
  });
});

describe('a filter by one thing', () => {
  test('hands over several when they are saved, and leaves closing to its opener', async () => {
    await start();
    const onItemSelect = jest.fn();
    // The id is given as text while the rows carry numbers, and the row still has to appear
    // ticked.
    act(() => gotoRoute('FILTER_BRANCH', { multi: true, selectedItems: [{ id: '11' }], onItemSelect }));
    expect(await screen.findByRole('checkbox', { name: 'Quận 1' })).toBeChecked();
    await press('checkbox', 'Quận 1');
    await press('checkbox', 'Đà Nẵng');
    await press('button', 'Save');
    // The selection starts as 11, loses it and gains 13, and only saving hands it over.
    expect(onItemSelect).toHaveBeenCalledWith([expect.objectContaining({ id: 13 })]);
    expect(openedScreen().name).toBe('FILTER_BRANCH');
  });

  test('lists the shifts of a company by key, on the clock of their own zone', async () => {
    // Both shifts share these times, but the first is read in its own zone, where 01:00 to 05:00
    // becomes 00:00 to 04:00. They stand under one key, so only the first is listed.
    const shift = { start_time: '2026-05-01 01:00:00', end_time: '2026-05-01 05:00:00' };
    const data = {
      A: [
        { id: 1, name: 'Ca đêm', timezone: 'Asia/Dhaka', ...shift },
        { id: 2, name: 'Ca khác', ...shift },
      ],
    };
    await service.next('GET shift/list-shift', { body: { error_code: 0, data } });
    await start();
    const onItemSelect = jest.fn();
    act(() => gotoRoute('FILTER_SHIFT', { onItemSelect }));
    await press('radio', 'Ca đêm (00:00 - 04:00)');
    expect(screen.getAllByRole('radio')).toHaveLength(1);
    expect(onItemSelect).toHaveBeenCalledWith(expect.objectContaining({ id: 1 }));
  });

  test('what one company showed is not there in the next', async () => {
    // The delay keeps the list loading during the check, the only time at which rows of an earlier
    // opening could appear.
    await service.next('GET shift/list-shift', { delay: 300 });
    await start({ shop_id: 2 });
    act(() => gotoRoute('FILTER_SHIFT', {}));
    // Without waiting for the title, the check for no rows would pass before the screen is even
    // there.
    await screen.findByText('Shifts');
    expect(screen.queryAllByRole('radio')).toEqual([]);
    await screen.findByRole('radio', { name: /^Ca sáng/ });
    await settle();
  });
});
