import { isSame } from './isSame';

test.each([
  [true, '1', true],
  ['10.7769331', '10.7769331000', true],
  [500_000, '500000.00', true],
  ['500', '50', false],
  ['08:00', '08:00:00', true],
  ['2027-01-05', '2027-01-05 00:00:00', true],
  [[], undefined, true],
  [[{ id: 1 }, { id: 2 }], [{ id: '2', name: 'An' }, { id: 1 }], true],
  [[1, 1, 2], [1, 2, 3], false],
  [{ id: undefined, name: 'An' }, { id: undefined, name: 'Bình' }, false],
])('%j and %j are the same to people: %s', (one, other, expected) => {
  expect(isSame(one, other)).toBe(expected);
});

test('thousands of people are compared without anybody waiting', () => {
  const people = Array.from({ length: 5000 }, (_, id) => ({ id }));
  expect(isSame(people, people.toReversed())).toBe(true);
});
