import { distance } from './distance';

test.each<[string, Parameters<typeof distance>, number]>([
  ['a point and itself', [10.7769, 106.7009, 10.7769, 106.7009], 0],
  ['one degree of latitude', [10, 106, 11, 106], 111.19],
  ['Hanoi and Ho Chi Minh City', [21.0278, 105.8342, 10.8231, 106.6297], 1137.83],
  ['the two ends of a street', [10.7769, 106.7009, 10.777, 106.7009], 0.0111],
  ['across the date line', [0, 179.5, 0, -179.5], 111.19],
])('between %s', (_, points, kilometres) => {
  expect(distance(...points)).toBeCloseTo(kilometres, 2);
});
