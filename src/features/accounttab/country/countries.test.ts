import { getAllCountries, getCountriesWithTextSearching } from './countries';

test('the groups hold every country from A to Z', () => {
  const groups = getAllCountries();
  const names = groups.flatMap(({ data }) => data.map(({ name }) => name));
  expect(names).toHaveLength(249);
  expect(names).toEqual([...names].sort());
  for (const { title, data } of groups) expect(data.every(({ name }) => name.startsWith(title))).toBe(true);
});

test.each([
  ['VIET', [['V', ['Vietnam']]]],
  ['viz', [['V', []]]],
  ['nam', [['N', ['Namibia']]]],
  ['xa', []],
  [' v', []],
])('a search for "%s" finds %j', (search, found) => {
  const groups = getCountriesWithTextSearching(search);
  expect(groups.map(({ title, data }) => [title, data.map(({ name }) => name)])).toEqual(found);
});
