/*
 * Tests the working report from two sides. One test drives the running app against a fake service
 * and checks which requests leave it, in what order and after which failure. The others call the
 * period helpers and writeMinutes directly with fixed values, so they need neither a screen nor
 * today's date.
 */
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { createCatalogue } from '@/messages/catalogue';
import { writeMinutes } from '@/services/dates/writeMinutes';
import { gotoRoute } from '@/services/navigation';
import { prepareApp } from '../../../../tests/prepareApp';
import { latestOf, toLabels, toQuery } from './period';

const { service, start } = prepareApp('WORKING_REPORT', 'GENERAL_FILTER');
const user = userEvent.setup();

const PATH = 'GET report/get-timekeeping-hour-line-chart';
const press = async (role: 'button' | 'tab' | 'checkbox', name: string) =>
  user.press(await screen.findByRole(role, { name }));
/**
 * A request made without a branch gives undefined here, so the first load shows up in the list
 * too.
 */
const subjects = async () => (await service.calls(PATH)).map(({ query }) => query.branch_id);

test('the chosen branches load one after the other, and a retry goes on where one has failed', async () => {
  await start();
  act(() => gotoRoute('WORKING_REPORT'));
  await press('tab', 'Detail');
  await screen.findByText('Scheduled hours');
  await press('button', 'Filter');
  await press('tab', 'Branch');
  for (const branch of ['Quận 1', 'Thủ Đức', 'Đà Nẵng']) await press('checkbox', branch);
  // Both answers are lined up before the filter is applied, as applying it sets off the requests
  // that use them up: the first branch succeeds and the second fails.
  await service.next(PATH, {});
  await service.next(PATH, { status: 500 });
  await press('button', 'Apply Filters');

  await press('button', 'Retry');
  expect(await screen.findByText('Đà Nẵng')).toBeTruthy();
  // The first load has no branch, then 11 succeeds, 12 fails and is asked again by the retry, and
  // 13 follows. A second 11 would mean that the retry had started over.
  await waitFor(async () => expect(await subjects()).toEqual([undefined, '11', '12', '12', '13']));
});

test('a period names its points, and is sent with two digits', () => {
  const [month, year] = [{ year: 2024, month: 3 }, { year: 2024 }];
  // Without a month the label takes the last two digits of the year: 2024 % 100 gives 24.
  expect([toLabels(2, month), toLabels(2, year)]).toEqual([
    ['1/03', '2/03'],
    ['1/24', '2/24'],
  ]);
  // The year's query does hold a month key, but with undefined, which toEqual treats as absent.
  expect([toQuery(month), toQuery(year)]).toEqual([{ month: '03', year: '2024' }, { year: '2024' }]);
});

test('a chart shows up to today or, for an earlier period, up to its end', () => {
  // Date counts months from 0 and a period from 1, so this is 17 March and falls in month 3.
  const now = new Date(2024, 2, 17);
  const latest = (count: number, year: number, month?: number) => latestOf(count, { year, month }, now);
  // Positions start at 0: the 17th is 16 and March is 2. Periods gone by end at their last point,
  // 29 - 1 = 28 and 12 - 1 = 11.
  expect([latest(31, 2024, 3), latest(12, 2024), latest(29, 2024, 2), latest(12, 2023)]).toEqual([
    16, 2, 28, 11,
  ]);
});

test('minutes are told as hours and minutes', () => {
  const english = createCatalogue('en');
  expect([0, 45, 60, 9600, 9605].map(minutes => writeMinutes(minutes, english))).toEqual([
    '0 h',
    '45 min',
    '1 h',
    '160 h',
    '160 h 5 min',
  ]);
});
