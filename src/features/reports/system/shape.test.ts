/*
 * Checks both ways in which `shapeReport` turns a reply into a chart: joined by day, and as shares
 * of a whole. The inputs have gaps, numbers as text, nulls and empty lists.
 */
import { shapeReport } from './shape';

/** Midnight in Vietnam, which is still the day before in UTC. */
const at = (day: number) => Date.UTC(2024, 2, day - 1, 17) / 1000;

test('series are joined by day, also if one lacks a day or is empty', () => {
  const info = { data1: 'Late', data2: 'Early' };
  const report = shapeReport('Report', false, {
    data1: [
      [at(1), 3],
      [at(3), '4'],
    ],
    data2: [
      [at(2), 1],
      [at(3), null],
    ],
    info,
  });
  // `data1` lacks 2 March and `data2` lacks 1 March, hence the zeros there. The text `4` counts as
  // 4 and null as 0.
  expect(report).toMatchObject({
    days: ['2024-03-01', '2024-03-03'],
    labels: ['01/03', '02/03', '03/03'],
    series: [
      { name: 'Late', values: [3, 0, 4] },
      { name: 'Early', values: [0, 1, 0] },
    ],
  });
  expect(shapeReport('Report', false, { data1: [], data2: [[at(1), 2]], info })?.series[1]?.values).toEqual([
    2,
  ]);
  expect(shapeReport('Report', false, { data1: [], data2: [], info })).toBeUndefined();
});

test('slices are shares of the sum, which may be zero', () => {
  const items = (...totals: readonly unknown[]) => ({ items: totals.map(total => ({ name: 'A', total })) });
  // The sum is 40, so 30 gives 75 and 10 gives 25. A sum of 0 gives no report, as there is nothing
  // to divide by.
  expect(shapeReport('Age', true, items(30, '10', 0))?.series[0]?.values).toEqual([75, 25, 0]);
  expect(shapeReport('Age', true, items(0, null))).toBeUndefined();
  expect(shapeReport('Age', true, {})).toBeUndefined();
});
