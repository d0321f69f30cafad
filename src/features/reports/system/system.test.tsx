/*
 * Walks through the report screens as a user would, from the menu to a report and its filters,
 * against the service that `prepareApp` provides. One test follows a filter through a failed load
 * and a retry, the other narrows a list on the screen.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { gotoRoute } from '@/services/navigation';
import { prepareApp } from '../../../../tests/prepareApp';

const { service, start } = prepareApp(
  'TAB_REPORT',
  'LIST_REPORT',
  'CHART_REPORT',
  'GENERAL_FILTER',
  'FILTER_MONTH',
  'PERIOD',
);
const user = userEvent.setup();
const press = async (name: string) => {
  const buttons = await screen.findAllByRole('button', { name });
  // Those of the screens below come first.
  for (const button of buttons.slice(-1)) await user.press(button);
};

async function openReport(group: string, report: string) {
  // The app has to be started before a route can be opened. Each press then waits for its button,
  // so the order of the screens is kept.
  await start();
  act(() => gotoRoute('TAB_REPORT'));
  await press(group);
  await press(report);
}

test('the period stays when the units change, and a failed load leaves no former figures', async () => {
  await openReport('Time', 'Working hours');
  await screen.findByText('Giờ công thực tế');
  await press('Select dates');
  await press('Today');
  await screen.findByText('Giờ công thực tế');

  const path = 'GET report/timesheet-tab/working-hours';
  // Set up before the filter is applied, since applying it sends the request that is meant to
  // fail.
  await service.next(path, { status: 500 });
  await press('Filter');
  await user.press(await screen.findByRole('tab', { name: 'Branch' }));
  await user.press(await screen.findByRole('checkbox', { name: 'Đà Nẵng' }));
  await press('Apply Filters');
  await screen.findByRole('button', { name: 'Retry' });
  // The old figures belong to all branches and would be wrong under the new filter.
  expect(screen.queryByText('Giờ công thực tế')).toBeNull();

  await press('Retry');
  expect(await screen.findByText(/Đà Nẵng$/)).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Filter: Đà Nẵng' })).toBeTruthy();
  // The last call of this path is the one that the retry sent, so it shows whether both choices
  // outlived the failure.
  const { query } = (await service.calls()).findLast(({ call }) => call === path) ?? {};
  // `Today` makes the first and the last day the same. `toEqual` passes over undefined values, so
  // departments and positions may be present but not set.
  expect(query).toEqual({
    'branch_ids[0]': '13',
    first_day: expect.any(String),
    last_day: query?.first_day,
  });
});

test('the list of birthdays is narrowed to a month, until that month is chosen again', async () => {
  await openReport('Personnel', 'Birthday');
  const somebody = 'Nguyễn Minh An';
  await screen.findByText(somebody);
  const choose = async (control: string, month: string) => {
    await press(control);
    await user.press(await screen.findByRole('radio', { name: month }));
  };
  // This person's birthday is in May, so June hides the row and May brings it back.
  await choose('Month', 'June');
  expect(screen.queryByText(somebody)).toBeNull();
  await choose('Month: June', 'May');
  expect(await screen.findByText(somebody)).toBeTruthy();
  await choose('Month: May', 'May');
  expect(await screen.findByRole('button', { name: 'Month' })).toBeTruthy();
});
