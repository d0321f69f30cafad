/*
 * Tests how figures become charts and tables, first on the conversions alone and then on the
 * running app. The conversions get small series with awkward ids and values. The last test opens a
 * dashboard while a request for figures fails, and then retries.
 */
import { act, screen, userEvent } from '@testing-library/react-native';
import { gotoRoute } from '@/services/navigation';
import { prepareApp } from '../../../../tests/prepareApp';
import { toBarChart, toPieChart } from './barData';
import { toTableRows } from './tableData';

const { service, start } = prepareApp('DASH_BOARD_LIST', 'MY_REPORT_VIEW');
const user = userEvent.setup();

/**
 * The measure "n" is the key under which point puts its value.
 */
const chart = { id: 1, measure_field: 'n', color: '2f80ed' };
const point = (id: string | number, n?: unknown, name = `${id}`) => ({ id, name, n });

test('several series share their categories, and each value finds its own', () => {
  // Category 7 comes once as a number and once as text, and must still be one. The last series has
  // no data and gets zeros.
  const items = [
    { title: 'A', data: [point(12, 3), point(7, '2.5')] },
    { title: 'B', color: '#ff0000', data: [point('7', 4), point(5, null)] },
    { title: 'C' },
  ];
  expect(toBarChart(chart, items)).toMatchObject({
    labels: ['12', '7', '5'],
    series: [
      { name: 'A', color: '#0051beff', values: [3, 2.5, 0] },
      { name: 'B', color: '#ff0000', values: [0, 4, 0] },
      { name: 'C', values: [0, 0, 0] },
    ],
  });
});

test('a single series is drawn point by point, without decimals', () => {
  // Two points share the id 1 and must both stay.
  const data = [point(1, 7.9), point(1, '12abc'), point(2, 'x')];
  expect(toBarChart(chart, [{ data }]).series[0]?.values).toEqual([7, 12, 0]);
  expect(toPieChart(chart, [{ data: [{ id: 1, n: 3 }] }], 'Unknown').labels).toEqual(['Unknown']);
});

test('a table has a row for each category, and leaves out what a series lacks', () => {
  const rows = toTableRows(chart, [
    { data: [point('a', 1), point('b')] },
    { data: [point('b', 2), point('c', 3)] },
  ]);
  // Series A has no cell for "c"; spreading the cells turns that gap into undefined, whereas "b",
  // a point without a value, has 0.
  expect(rows.map(({ name, cells }) => [name, ...cells])).toEqual([
    ['a', 1],
    ['b', 0, 2],
    ['c', undefined, 3],
  ]);
});

test('a dashboard shows its charts, and one that has failed loads again by itself', async () => {
  await start();
  act(() => gotoRoute('DASH_BOARD_LIST', { source: 'employee' }));
  // Has to be set before the dashboard opens, as its charts start to load once they are shown.
  await service.next('GET customized-chart/get-report-data', { status: 500 });
  await user.press(await screen.findByRole('button', { name: /Cơ cấu nhân sự/ }));
  await user.press(await screen.findByRole('button', { name: 'Retry' }));
  expect(await screen.findByText('60')).toBeTruthy();
  // Named by what it measures, as its only series has no name.
  expect((await screen.findAllByText('Số nhân viên')).length).toBe(2);
  // The query functions give null where nothing is found, so they can prove absence.
  expect(screen.queryByText('Biến động')).toBeNull();
  expect(screen.queryByRole('button', { name: 'Retry' })).toBeNull();
});
