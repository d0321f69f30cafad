/*
 * Checks the calculations behind the charts without rendering anything: bar positions, axis steps,
 * gaps between labels, slices and colours. The tests share no state; those for bars and slices
 * build their settings with chart, where each argument is one series.
 */
import { labelsInView, lengthOf, toBars } from './bars';
import { generateColor, readColor } from './colors';
import { labelsPerText, ticksTo } from './scale';
import { sliceAt, toSlices } from './slices';

/**
 * The labels come from the first series, so its length decides how many there are.
 */
const chart = (...values: readonly (readonly number[])[]) => ({
  title: '',
  labels: values[0]?.map(String) ?? [],
  series: values.map((series, at) => ({ name: `${at}`, color: '#2f80ed', values: series })),
});

test('bars stand beside each other within the room of their label, or on top of each other', () => {
  const settings = chart([3, 5], [1, 0], [2, 4]);
  const group = toBars(settings, false, 1, 2);
  expect(group.map(({ value, from }) => [value, from])).toEqual([
    [5, 0],
    [0, 0],
    [4, 0],
  ]);
  // Start and end of each bar in order; if sorting changes nothing, no two overlap. They run from
  // 1.12 to 1.88, within the room of label 1.
  const ends = group.flatMap(({ at, thickness }) => [at, at + thickness]);
  expect(ends).toEqual([...ends].sort((one, other) => one - other));
  expect(ends[0]).toBeGreaterThan(1);
  expect(ends.at(-1)).toBeLessThan(2);

  expect(toBars(settings, true, 0, 1).map(({ value, from }) => [value, from])).toEqual([
    [3, 0],
    [1, 3],
    [2, 4],
  ]);
  expect(lengthOf(settings, true, 0)).toBe(6);
  expect(lengthOf(settings, false, 0)).toBe(3);
});

test('the more bars stand in a group, the more room it has', () => {
  // Thickness counts in labels, so dividing by the labels in view gives the share of the visible
  // width. For 8 bars that is 0.085 / 4.3, for 20 it is 0.034 / 1.72, both about 0.0198.
  const widthOf = (count: number) => {
    const [bar] = toBars(chart(...Array.from({ length: count }, () => [1])), false, 0, 1);
    return (bar?.thickness ?? 0) / labelsInView(count);
  };
  expect(widthOf(20)).toBeCloseTo(widthOf(8));
});

test.each([
  [0, [0, 1]],
  [0.4, [0, 1]],
  [7, [0, 2, 4, 6, 8]],
  [25, [0, 5, 10, 15, 20, 25]],
  [1160, [0, 200, 400, 600, 800, 1000, 1200]],
])('the axis for values up to %d has round steps', (highest, ticks) => {
  expect(ticksTo(highest)).toEqual(ticks);
});

test('labels that are too close together are left out at round distances', () => {
  // A text needs 22 here: at 9 for each label, two give only 18, so it takes five.
  expect([80, 20, 9, 2].map(unit => labelsPerText(unit, 22))).toEqual([1, 2, 5, 20]);
});

test('slices share the circle, and a touch finds the one below it', () => {
  const slices = toSlices(chart([75, 0, 25]));
  expect(slices.map(({ label }) => label)).toEqual([0, 2]);
  const [large, small] = slices.map(({ start, end }) => end - start);
  expect(large).toBeCloseTo(3 * (small ?? 0));
  // The first slice starts below the right, and goes on clockwise.
  expect(sliceAt(slices, -50, 0, 100)?.label).toBe(0);
  expect(sliceAt(slices, 50, -20, 100)?.label).toBe(2);
  expect(sliceAt(slices, 90, -90, 100)).toBeUndefined();
  expect(toSlices(chart([0, 0]))).toEqual([]);
});

test('colours of the service are read strictly, and give shades', () => {
  // The least channel, 47, is taken off all three, which turns 2f80ed into 0051be. The opacities
  // are 1, 0.7 and 0.4.
  expect(generateColor('#2f80ed', 3)).toEqual(['#0051beff', '#0051beb3', '#0051be66']);
  expect(['4BD693', '#4bd693', 'red', '#fff"/><script>', undefined].map(readColor)).toEqual([
    '#4bd693',
    '#4bd693',
    undefined,
    undefined,
    undefined,
  ]);
});
