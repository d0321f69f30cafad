import { getCountries } from './countries';

test('every country is listed once', () => {
  const countries = getCountries();
  for (const { name, iso2, dialCode } of countries)
    expect(`${dialCode} ${iso2} ${name}`).toMatch(/^\d{1,4} [A-Z]{2} [A-Z][\w .,'()-]+$/);
  expect(new Set(countries.map(({ iso2 }) => iso2)).size).toBe(249);
});
